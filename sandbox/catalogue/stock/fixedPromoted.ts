/*
 * Lists the boats shown as promotions beside search results, split by id into sponsored boats and
 * ads. The rows state only what sets each boat apart; createFixedBoat supplies the rest.
 */
import { placeNamed } from '../places.ts';
import { BAYFRONT_SAMPLE, HARBOR_SAMPLE, SOUND_SAMPLE } from './fixedDealers.ts';
import type { FixedRow } from './fixedRow.ts';

/**
 * Each id here and in the ads has to match a row below, and no id stands in both lists.
 */
export const SPONSORED_IDS = [1101, 1102];
export const AD_IDS = [1103];

/**
 * Engines are told in part: 1101 gives only hours, so both its engines become 300 horsepower
 * gasoline outboards, a Yamaha F300 by the table of builders.
 */
export const PROMOTED_ROWS: FixedRow[] = [
  {
    id: 1101,
    make: 'Pursuit',
    model: 'S 288',
    boatClass: 'power-center',
    year: 2023,
    lengthFt: 28,
    price: 239000,
    place: placeNamed('Stuart', 'FL'),
    seller: HARBOR_SAMPLE,
    phone: '555-010-2000',
    seats: 12,
    engines: [{ hours: 95 }, { hours: 95 }],
    description: '<p>As good as new, and here today instead of next season.</p>',
  },
  {
    id: 1102,
    make: 'Chris-Craft',
    model: 'Launch 28',
    boatClass: 'power-bowrider',
    year: 2022,
    lengthFt: 28,
    price: 198500,
    place: placeNamed('Miami', 'FL'),
    seller: BAYFRONT_SAMPLE,
    phone: '555-010-2200',
    seats: 11,
    engines: [{ category: 'inboard-outboard', power: 380, hours: 130 }],
    description: '<p>Heritage looks, modern power, and leather that smells of both.</p>',
  },
  {
    id: 1103,
    make: 'Ranger Tugs',
    model: 'R-29 CB',
    boatClass: 'power-cruiser',
    condition: 'new',
    year: 2026,
    lengthFt: 29,
    price: 364900,
    place: placeNamed('Seattle', 'WA'),
    seller: SOUND_SAMPLE,
    phone: '555-010-2100',
    cabins: 2,
    seats: 8,
    hull: { warranty: true },
    engines: [{ category: 'inboard', fuel: 'diesel', power: 320, hours: 0 }],
    description: '<p>Trailer it anywhere, live aboard for weeks.</p>',
  },
];
