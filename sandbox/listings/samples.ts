/*
 * Builds two fixed boats for the given seller and place. They use the catalogue's own boat type,
 * so the listing code can treat them like public ones.
 */
import type { Boat } from '../catalogue/index.ts';

/** Sam's boats that are not on the market. */
export function createPrivateBoats(seller: Boat['seller'], place: Boat['place']): Boat[] {
  const common = {
    seller,
    place,
    condition: 'used',
    status: 'active',
    published: '2026-01-15',
    hull: { material: 'fiberglass-composite', shape: 'deep-v', warranty: false },
    cabins: 0,
    features: [],
  } as const;
  // The second boat copies this engine and overrides year, category and model, but keeps its power
  // and hours.
  const outboard = {
    make: 'Example',
    model: 'OB 150',
    year: 2016,
    power: 150,
    hours: 410,
    category: 'outboard',
    fuel: 'gasoline',
  };
  // The order matters: `createSamples` lists the first boat as inactive and the second as expired.
  return [
    {
      ...common,
      id: 2001,
      make: 'Scout',
      model: '215 XSF',
      year: 2016,
      boatClass: 'power-center',
      lengthFt: 21,
      beamFt: 8.5,
      draftFt: 1.2,
      price: 42000,
      seats: 8,
      engines: [outboard],
      photos: [],
      features: [],
      description: '<p>A good bay boat that needs a new cover.</p>',
    },
    {
      ...common,
      id: 2002,
      make: 'Cobalt',
      model: '220',
      year: 2012,
      boatClass: 'power-bowrider',
      lengthFt: 22,
      beamFt: 8.5,
      draftFt: 1.5,
      price: 31500,
      seats: 9,
      engines: [{ ...outboard, year: 2012, category: 'inboard-outboard', model: 'V6' }],
      photos: [1, 2, 3].map((number) => `/img/2002/${number}.jpg`),
      features: [],
      description: '<p>Runs well, stored under a roof.</p>',
    },
  ];
}
