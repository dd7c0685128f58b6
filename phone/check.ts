/** Plays the checks of `checks/`: all, or those whose sentence has the given words. */
import { globSync } from 'node:fs';
import { join } from 'node:path';

import { type Checks, play } from './phone.ts';

const [words = ''] = process.argv.slice(2);
let failed = 0;
for (const file of globSync(join(import.meta.dirname, 'checks/*.ts')).sort()) {
  const { checks } = (await import(file)) as { checks: Checks };
  for (const [title, check] of Object.entries(checks)) {
    if (!title.includes(words)) continue;
    const reason = await play(check);
    if (reason) failed++;
    console.log(reason ? `✗ ${title}: ${reason}` : `✓ ${title}`);
  }
}
process.exit(failed > 0 ? 1 : 0);
