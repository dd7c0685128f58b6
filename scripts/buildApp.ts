import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { globSync, existsSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { DEFAULT_SETTINGS } from './defaultSettings.ts';

const ROOT = join(import.meta.dirname, '..');
const SOURCES = [
  '{src,packages,patches,public,assets}/**/*',
  '{index.ts,app.config.ts,babel.config.js,metro.config.js,tsconfig.json,package-lock.json,.env}',
];
const WITH_DEFAULT_SETTINGS = { ...process.env, ...DEFAULT_SETTINGS };

/** Names and contents of all that the app is built from, and the settings given to it. */
const fingerprint = (env: NodeJS.ProcessEnv): string => {
  const hash = createHash('sha256');
  const files = SOURCES.flatMap((pattern) => globSync(pattern, { cwd: ROOT })).sort();
  for (const file of files) {
    const path = join(ROOT, file);
    if (!/\.test\.tsx?$/.test(file) && statSync(path).isFile()) {
      hash.update(file).update(readFileSync(path));
    }
  }
  for (const name of Object.keys(DEFAULT_SETTINGS)) hash.update(`${name}=${env[name]}`);
  return hash.digest('hex');
};

const runExport = (folder: string, output: string, options: string[], env: NodeJS.ProcessEnv) => {
  const command = ['expo', 'export', '--output-dir', output, ...options];
  const { status, stdout, stderr } = spawnSync('npx', command, {
    cwd: folder,
    encoding: 'utf8',
    maxBuffer: Infinity,
    env: { ...env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  });
  if (status !== 0) throw new Error(`${stdout}\n${stderr}`);
};

/** Exports the app in a folder for the browser. */
export const exportApp = (folder: string, output: string, env = WITH_DEFAULT_SETTINGS): void =>
  runExport(folder, output, ['-p', 'web'], env);

/** The script of an Android app before it is compiled to bytecode. */
const findScript = (output: string): string =>
  join(output, globSync('_expo/static/js/android/*.js', { cwd: output })[0]!);

/** Exports the app in a folder for Android, as plain script; returns the script's path. */
export const exportAndroidApp = (folder: string, output: string, env = WITH_DEFAULT_SETTINGS) => {
  runExport(folder, output, ['-p', 'android', '--no-bytecode', '--no-minify'], env);
  return findScript(output);
};

/** Builds into a folder, unless it already holds a build of the same sources and settings. */
const buildOnce = (
  folder: string,
  title: string,
  build: typeof exportApp,
  env = WITH_DEFAULT_SETTINGS,
) => {
  const output = join(ROOT, folder);
  const stamp = join(output, '.built-from');
  const now = fingerprint(env);
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === now) return output;
  console.log(`Building the app for ${title} …`);
  build(ROOT, output, env);
  writeFileSync(stamp, now);
  return output;
};

export const buildApp = (): string => buildOnce('build/browser', 'the browser', exportApp);
export const buildAndroidApp = (): string =>
  findScript(buildOnce('build/android', 'Android', exportAndroidApp));

/** For `npm start`: the only build here that takes its settings from `.env` and the environment. */
export const buildConfiguredApp = (): string =>
  buildOnce('dist', 'the browser', exportApp, process.env);
