/*
 * Expands the short row of a fixed listing into a complete boat. Dates are counted back from the
 * given moment, so listings do not grow old, and no random draw is involved.
 */
import { daysBefore } from '../dates.ts';
import { EQUIPMENT_LABELS } from '../equipment.ts';
import type { Boat, Engine } from '../types.ts';
import { usualEngine } from './engines.ts';

/** What a row of the fixed listings tells; the rest is the same for all of them. */
export type FixedRow = Pick<
  Boat,
  'id' | 'make' | 'model' | 'boatClass' | 'lengthFt' | 'seller' | 'description'
> &
  Partial<Omit<Boat, 'photos' | 'engines' | 'hull'>> & {
    /** Instead of `year`, for a boat that must keep its age. */
    age?: number;
    photoCount?: number;
    engines?: Partial<Engine>[];
    hull?: Partial<Boat['hull']>;
    publishedDaysAgo?: number;
    /**
     * Told in days before now, and turned into a dated price drop.
     */
    drop?: { amount: number; daysAgo: number };
    /** Has every piece of equipment that there is. */
    fullyEquipped?: boolean;
  };

export function createFixedBoat(row: FixedRow, now: Date): Boat {
  const {
    age,
    photoCount = 5,
    engines = [{}],
    hull,
    publishedDaysAgo,
    drop,
    fullyEquipped,
    ...own
  } = row;
  // A stated year wins over an age, and a row with neither is five years old.
  const year = row.year ?? now.getFullYear() - (age ?? 5);
  // The order matters: the row's own values are spread over the defaults, and the year, price
  // drop, hull, engines and photos are built after them. For 28 feet the beam is 9.92, rounded to
  // the half foot as 10, and the draft 2.06, rounded to 2.1. Without a publishing date, id 1102
  // was published 90 + 2 * 3 = 96 days ago.
  return {
    condition: 'used',
    beamFt: Math.round((3.2 + 0.24 * row.lengthFt) * 2) / 2,
    draftFt: Math.round((0.8 + 0.045 * row.lengthFt) * 10) / 10,
    published: daysBefore(now, publishedDaysAgo ?? 90 + (row.id % 100) * 3),
    status: 'active',
    cabins: 0,
    seats: 8,
    features: fullyEquipped ? Object.keys(EQUIPMENT_LABELS) : ['gps-chartplotter', 'vhf'],
    ...own,
    year,
    priceDrop: drop && { amount: drop.amount, date: daysBefore(now, drop.daysAgo) },
    hull: { material: 'fiberglass-composite', shape: 'deep-v', warranty: false, ...hull },
    engines: engines.map(
      ({ category = 'outboard', fuel = 'gasoline', power = 300, hours = 120, ...engine }) => ({
        ...usualEngine(category, fuel, power),
        year,
        power,
        hours,
        category,
        fuel,
        ...engine,
      }),
    ),
    photos: Array.from({ length: photoCount }, (_, index) => `/img/${row.id}/${index + 1}.jpg`),
  };
}
