import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { globSync, existsSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const ROOT = join(import.meta.dirname, '..');
const BUILT_APP = join(ROOT, 'dist');
const BUILT_ANDROID_APP = join(ROOT, 'build/android');
const SOURCES = [
  '{src,packages,patches,public,assets}/**/*',
  '{index.ts,app.config.ts,babel.config.js,metro.config.js,tsconfig.json,package-lock.json,.env}',
];

/** Names and contents of all that the app is built from, and the settings given to it. */
const fingerprint = (): string => {
  const hash = createHash('sha256');
  const files = SOURCES.flatMap((pattern) => globSync(pattern, { cwd: ROOT })).sort();
  for (const file of files) {
    const path = join(ROOT, file);
    if (!/\.test\.tsx?$/.test(file) && statSync(path).isFile()) {
      hash.update(file).update(readFileSync(path));
    }
  }
  const settings = readFileSync(join(ROOT, 'app.config.ts'), 'utf8').match(/\b[A-Z]+(_[A-Z]+)+\b/g);
  for (const name of new Set(settings)) hash.update(`${name}=${process.env[name] ?? ''}`);
  return hash.digest('hex');
};

const runExport = (
  folder: string,
  platform: 'web' | 'android',
  output: string,
  options: string[],
) => {
  const target = ['-p', platform, '--output-dir', output, ...options];
  const { status, stdout, stderr } = spawnSync('npx', ['expo', 'export', ...target], {
    cwd: folder,
    encoding: 'utf8',
    maxBuffer: Infinity,
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  });
  if (status !== 0) throw new Error(`${stdout}\n${stderr}`);
};

/** Exports the app in a folder for the browser. */
export const exportApp = (folder: string, output: string): void =>
  runExport(folder, 'web', output, []);

/** The script of an Android app before it is compiled to bytecode. */
const findScript = (output: string): string =>
  join(output, globSync('_expo/static/js/android/*.js', { cwd: output })[0]!);

/** Exports the app in a folder for Android, as plain script; answers its file. */
export const exportAndroidApp = (folder: string, output: string): string => {
  runExport(folder, 'android', output, ['--no-bytecode', '--no-minify']);
  return findScript(output);
};

/** Builds into a folder, unless the app stands there as the sources are now. */
const buildOnce = (
  output: string,
  title: string,
  build: typeof exportApp | typeof exportAndroidApp,
) => {
  const stamp = join(output, '.built-from');
  const now = fingerprint();
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === now) return output;
  console.log(`Building the app for ${title} …`);
  build(ROOT, output);
  writeFileSync(stamp, now);
  return output;
};

export const buildApp = (): string => buildOnce(BUILT_APP, 'the browser', exportApp);
export const buildAndroidApp = (): string =>
  findScript(buildOnce(BUILT_ANDROID_APP, 'Android', exportAndroidApp));
