/** The Android bundle compiles to Hermes bytecode, and the native project can be generated. */
import { spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const ROOT = join(import.meta.dirname, '..');
const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

const run = (args: string[], cwd = ROOT) => {
  const { status } = spawnSync('npx', ['expo', ...args], { cwd, env, stdio: 'inherit' });
  if (status !== 0) throw new Error(`expo ${args.join(' ')} failed`);
};

const output = mkdtempSync(join(tmpdir(), 'quaymart-android-'));
try {
  run(['export', '-p', 'android', '--output-dir', join(output, 'bundle')]);
  run(['prebuild', '-p', 'android', '--no-install', '--clean']);
} finally {
  rmSync(output, { recursive: true, force: true });
}
