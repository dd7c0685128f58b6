/*
 * Adds a line to the generated Gradle settings that excludes the named module from Expo's
 * autolinking.
 */
import { type ConfigPlugin, withSettingsGradle } from 'expo/config-plugins';

import { insertCode } from './insertCode.ts';

/** Leaves a module of `modules/` out of the build. */
export const withoutModule: ConfigPlugin<string> = (config, name) =>
  withSettingsGradle(config, (mod) => {
    // Offset 0 inserts above the matched line, so the exclusion is set before `useExpoModules`
    // runs.
    mod.modResults.contents = insertCode(
      mod.modResults.contents,
      `without-${name}`,
      /^expoAutolinking\.useExpoModules/,
      `expoAutolinking.exclude = ['${name}']`,
      0,
    );
    return mod;
  });
