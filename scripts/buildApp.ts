import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { globSync, existsSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const ROOT = join(import.meta.dirname, '..');
const BUILT_APP = join(ROOT, 'dist');
const STAMP = join(BUILT_APP, '.built-from');
const SOURCES = [
  '{src,packages,public,assets}/**/*',
  '{index.ts,app.config.ts,babel.config.js,metro.config.js,tsconfig.json,package-lock.json,.env}',
];

/** Names and contents of all that the browser build is made from, and the settings given to it. */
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

/** Exports the app in a folder for the browser. */
export const exportApp = (folder: string, output: string): void => {
  const { status } = spawnSync('npx', ['expo', 'export', '-p', 'web', '--output-dir', output], {
    cwd: folder,
    stdio: 'inherit',
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  });
  if (status !== 0) process.exit(status ?? 1);
};

/** Builds the app for the browser into `dist`, unless it stands there as the sources are now. */
export const buildApp = (): string => {
  const now = fingerprint();
  if (existsSync(STAMP) && readFileSync(STAMP, 'utf8') === now) return BUILT_APP;
  console.log('Building the app for the browser …');
  exportApp(ROOT, BUILT_APP);
  writeFileSync(STAMP, now);
  return BUILT_APP;
};
