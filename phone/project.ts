/** What the app's project tells the phone: its settings and its packages. */
import reactNative from 'react-native/package.json' with { type: 'json' };

import { KEYS, NO_KEYS, findLinkedPackages, run } from '../scripts/androidProject.ts';
import { readNativeApi } from './nativeApi.ts';

const TELL_CONFIG = `
  const { exp } = require('expo/config').getConfig('.', { isPublicConfig: true });
  console.log('@@' + JSON.stringify(exp));`;

/** What Gradle would link and embed. */
const readBuild = (hasServices: boolean) => {
  const settings = hasServices ? KEYS : NO_KEYS;
  const [, config] = run([process.execPath, '-e', TELL_CONFIG], settings).split('@@');
  return {
    api: readNativeApi(findLinkedPackages(settings).map(({ folder }) => folder)),
    config: JSON.parse(config!) as {
      name: string;
      version: string;
      scheme: string;
      android: { package: string };
      extra: Record<string, string>;
    },
    reactNative: reactNative.version,
  };
};
export type Build = ReturnType<typeof readBuild>;

const builds = new Map<boolean, Build>();
export const buildOf = (hasServices: boolean): Build => {
  const build = builds.get(hasServices) ?? readBuild(hasServices);
  builds.set(hasServices, build);
  return build;
};
