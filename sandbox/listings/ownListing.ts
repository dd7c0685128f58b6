/*
 * Builds the record that a seller edits from a boat of the catalogue. `createOwnListing` copies
 * the values into new nested objects, so edits to a listing do not reach the catalogue's boat.
 * What it does not take from the boat, such as speeds, hull material and the fuel tank, gets a
 * fixed start value. `OwnListing` is derived from the returned object, which makes that literal
 * the definition of the shape.
 */
import type { Boat } from '../catalogue/index.ts';

/**
 * A null value means that none is given; the unit stays, ready for the next one.
 */
export type Measure = { value: number | null; unit: string };
export type Tank = { capacity: Measure };

/**
 * `mediaType` tells the two apart: only an image has a size and an `original`, only an external
 * medium a `url` of its own.
 */
type Medium =
  | {
      mediaType: 'image';
      externalUrl: string;
      original: { url: string };
      width: number;
      height: number;
    }
  | { mediaType: 'external'; url: string };

type OwnEngine = {
  make: string;
  model: string;
  configuration: string;
  fuelType: string;
  power: Measure;
  hours: number | null;
};

export type OwnListing = ReturnType<typeof createOwnListing>;

type Status = 'active' | 'inactive' | 'expired';

/** The seller's own record of a boat. */
export function createOwnListing(boat: Boat, status: Status, expiry: Date) {
  // The annotation lets the empty lists take tanks later; their type could not be read from the
  // literals.
  const tanks: Record<'fuel' | 'holding' | 'freshWater', Tank[]> = {
    fuel: [{ capacity: gallons(200) }],
    holding: [],
    freshWater: [],
  };
  // A boat without a price gets a null amount and `hide` set. The expiry is cut to its UTC date.
  // The overall length is the nominal one plus a foot, 33 for 32, and `boatType` is the class up
  // to its first dash. `as Measure` on the speeds allows null, which the bare literals would not.
  return {
    id: `${boat.id}`,
    status,
    listingCreationInProgress: false,
    price: { amount: boat.price ?? null, currency: 'USD', hide: boat.price === undefined },
    date: { expiry: expiry.toISOString().slice(0, 10) },
    location: {
      city: boat.place?.city ?? '',
      countrySubDivisionCode: boat.place?.state ?? '',
      postalCode: boat.place?.zip ?? '',
      countryCode: 'US',
    },
    owner: { displayName: boat.seller.name },
    description: boat.description,
    media: boat.photos.map((address): Medium => imageOf(address)),
    boat: {
      year: boat.year,
      make: boat.make,
      model: boat.model,
      class: boat.boatClass,
      boatType: boat.boatClass.split('-')[0] ?? '',
      hin: '',
      name: '',
      designerName: '',
      // The edit form's spelling of the material, not the search's.
      hull: { material: 'Fiberglass' },
      performance: {
        maxHullSpeed: { value: 45, unit: 'mph' } as Measure,
        cruisingSpeed: { value: 28, unit: 'mph' } as Measure,
      },
      specifications: {
        dimensions: {
          length: { nominal: feet(boat.lengthFt), overall: feet(boat.lengthFt + 1) },
          beam: feet(boat.beamFt),
          maxBridgeClearance: feet(9),
        },
        tanks,
        engines: boat.engines.map((engine): OwnEngine => ({
          make: engine.make,
          model: engine.model,
          configuration: engine.category,
          fuelType: engine.fuel,
          power: { value: engine.power, unit: 'hp' },
          hours: engine.hours,
        })),
      },
      mainDescriptions: [{ title: 'Accommodations', language: 'en', description: 'Sleeps four' }],
    },
  };
}

/**
 * The size is fixed and not read from the picture, and both address fields get the same text.
 */
export function imageOf(address: string): Extract<Medium, { mediaType: 'image' }> {
  return {
    mediaType: 'image',
    externalUrl: address,
    original: { url: address },
    width: 1200,
    height: 800,
  };
}

function feet(value: number): Measure {
  return { value, unit: 'ft' };
}

function gallons(value: number): Measure {
  return { value, unit: 'gal' };
}
