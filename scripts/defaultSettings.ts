import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseEnv } from 'node:util';

const names = Object.keys(
  parseEnv(readFileSync(join(import.meta.dirname, '../.env.example'), 'utf8')),
);

/**
 * The environment of checks, benchmarks and screenshots, which must never reach a real backend.
 * An empty variable gives a setting its default, and `.env` does not override it.
 */
export const DEFAULT_SETTINGS = Object.fromEntries(names.map((name) => [name, '']));
