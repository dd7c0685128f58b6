import { resolve } from 'node:path';

import { type ConfigPlugin, withAppBuildGradle } from 'expo/config-plugins';

import { insertCode } from './insertCode.ts';

interface ReleaseKey {
  /** Path of the key store. */
  file: string;
  alias: string;
  password: string;
}

const quoted = (text: string) => `'${text.replace(/[\\']/g, '\\$&')}'`;

/** Signs the release with its own key, not with the one that every debug build has. */
export const withReleaseKey: ConfigPlugin<ReleaseKey> = (config, { file, alias, password }) =>
  withAppBuildGradle(config, (mod) => {
    mod.modResults.contents = insertCode(
      mod.modResults.contents,
      'release-key',
      // The first line after `signingConfig` in the release block, so that ours overrides it.
      /def enableShrinkResources/,
      `            signingConfig = signingConfigs.create('release') {
                storeFile file(${quoted(resolve(mod.modRequest.projectRoot, file))})
                storePassword ${quoted(password)}
                keyAlias ${quoted(alias)}
                keyPassword ${quoted(password)}
            }`,
    );
    return mod;
  });
