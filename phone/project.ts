/** What the app's project gives the phone: its bundle, its settings and its packages. */
import { getEnvironmentData, setEnvironmentData } from 'node:worker_threads';

import reactNative from 'react-native/package.json' with { type: 'json' };

import { KEYS, findLinkedPackages, run } from '../scripts/androidProject.ts';
import { buildAndroidApp } from '../scripts/buildApp.ts';
import { readNativeApi } from './nativeApi.ts';

const TELL_CONFIG = `
  const { exp } = require('expo/config').getConfig('.', { isPublicConfig: true });
  console.log('@@' + JSON.stringify(exp));`;

/** What Gradle would link and embed. */
const readBuild = (hasServices: boolean) => {
  const settings = hasServices ? KEYS : {};
  const [, config] = run([process.execPath, '-e', TELL_CONFIG], settings).split('@@');
  return {
    bundle: buildAndroidApp(),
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

/** Read once, also for the workers that are started later. */
export const buildOf = (hasServices: boolean): Build => {
  const name = `build ${hasServices}`;
  const build = (getEnvironmentData(name) as Build | undefined) ?? readBuild(hasServices);
  setEnvironmentData(name, build);
  return build;
};
