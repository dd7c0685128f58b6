import { PROMOTED_ROWS } from './fixedPromoted.ts';
import { createFixedBoat } from './fixedRow.ts';
import { FIXED_ROWS } from './fixedRows.ts';
import type { Boat } from './types.ts';

export function createFixedBoats(now: Date): Boat[] {
  return FIXED_ROWS.map((row) => createFixedBoat(row, now));
}

/** Boats that are shown beside the results and count nowhere. */
export function createPromotedBoats(now: Date): Boat[] {
  return PROMOTED_ROWS.map((row) => createFixedBoat(row, now));
}
