/** Plays the checks of `checks/`, some side by side: all, or those whose sentence has the given words. */
import { globSync } from 'node:fs';
import { join } from 'node:path';
import { Worker, isMainThread, workerData } from 'node:worker_threads';

import { type Checks, play } from './phone.ts';
import { buildOf } from './project.ts';

/** A check spends half its time waiting, so several run in parallel. */
const WORKERS = 4;

const [words = ''] = process.argv.slice(2);
const files = globSync(join(import.meta.dirname, 'checks/*.ts')).sort();
const tables = (await Promise.all(files.map((file) => import(file)))) as { checks: Checks }[];
const checks = tables
  .flatMap((table) => Object.entries(table.checks))
  .filter(([title]) => title.includes(words));

const playNext = async (next: Int32Array) => {
  const [title, check] = checks[Atomics.add(next, 0, 1)] ?? [];
  if (!title || !check) return;
  const reason = await play(check);
  if (reason) process.exitCode = 1;
  console.log(reason ? `✗ ${title}: ${reason}` : `✓ ${title}`);
  await playNext(next);
};

if (isMainThread) {
  if (checks.length === 0) throw new Error(`No check has "${words}" in its sentence`);
  // Reads both builds once; the workers inherit the result.
  [true, false].forEach(buildOf);
  const next = new Int32Array(new SharedArrayBuffer(Int32Array.BYTES_PER_ELEMENT));
  for (let count = Math.min(WORKERS, checks.length); count > 0; count--) {
    const worker = new Worker(import.meta.filename, { argv: [words], workerData: next });
    worker.on('exit', (code) => (process.exitCode ||= code));
  }
} else {
  await playNext(workerData as Int32Array);
  // Timers that the app left running would keep the worker alive.
  process.exit();
}
