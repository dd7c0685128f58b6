/*
 * Puts together the full record of one boat for its page. The boat supplies most of it, the units
 * decide how measures are given, and the surroundings bring what depends on other boats or on the
 * site. Small helpers shape the address, engines, owner and sales representative, and
 * createDetailSections adds the sections.
 */
import type { Attribute } from '../card.ts';
import { namesOf, priceText } from '../card.ts';
import { monthlyRate } from '../financing.ts';
import type { Boat, DealerProfile, Engine, Place, Seller } from '../types.ts';
import { convert, lengthIn } from '../units.ts';
import { createDetailSections } from './detailSections.ts';
import type { Units } from './detailSections.ts';

/**
 * Inboard and inboard-outboard share a category and differ only in the drive. A key missing here
 * would add neither field to the engine, since spreading undefined adds nothing.
 */
const CATEGORIES: Record<string, { category: string; driveType: string }> = {
  outboard: { category: 'Outboard', driveType: 'Outboard' },
  inboard: { category: 'Inboard', driveType: 'Direct Drive' },
  'inboard-outboard': { category: 'Inboard', driveType: 'Stern Drive' },
  'jet-drive': { category: 'Jet Drive', driveType: 'Jet' },
};

const FUELS: Record<string, string> = {
  gasoline: 'Gasoline',
  diesel: 'Diesel',
  electric: 'Electric',
  other: 'LPG',
};

/**
 * Worked out by the caller, so that createDetails needs no access to the stock.
 */
type Surroundings = {
  attributes: Attribute[];
  similarBoats: unknown[];
  /** Some of the seller's other boats. */
  moreBoats: number[];
  /**
   * Includes the boat being shown, unlike moreBoats.
   */
  activeListings: number;
  /**
   * Must not end in a slash, because shareLink adds one.
   */
  siteAddress: string;
};

export function createDetails(boat: Boat, units: Units, around: Surroundings) {
  const { length = 'ft', power } = units;
  const { seller } = boat;
  // Everything but plain letters and digits separates words: "2021 Cobalt R8" gives 2021, cobalt
  // and r8, and with the id the link ends in "2021-cobalt-r8-1002/". The fallback is for match,
  // which returns null when nothing fits.
  const words = `${boat.year} ${boat.make} ${boat.model}`.toLowerCase().match(/[a-z0-9]+/g) ?? [];
  // For a seller without a profile, owner and salesRep are undefined and vanish from the JSON,
  // whereas a missing brand owner is sent as an explicit null.
  return {
    ...namesOf(boat),
    price: priceText(boat),
    phone: boat.phone,
    ownerId: seller.id,
    ownerName: seller.name,
    shareLink: `${around.siteAddress}/boat/${words.join('-')}-${boat.id}/`,
    description: boat.description,
    smsOptIn: boat.smsOptIn === true,
    leadValidation: { phoneValidation: boat.phoneValidation === true },
    lengths: { nominal: lengthIn(boat.lengthFt, length), unit: length },
    location: { address: createAddress(boat.place) },
    media: boat.photos.map((uri) => ({ mediaType: 'image', uri, width: 1200, height: 800 })),
    attributes: around.attributes,
    oemDetails: boat.brandOwnerId ? { ownerId: boat.brandOwnerId } : null,
    monthlyRate: monthlyRate(boat),
    engines: boat.engines.map((engine) => createEngine(engine, power)),
    details: createDetailSections(boat, units),
    similarBoats: around.similarBoats,
    moreBoats: around.moreBoats,
    owner: seller.profile && createOwner(seller, seller.profile, around.activeListings),
    salesRep: seller.profile?.salesRep && createSalesRep(seller.profile.salesRep),
  };
}

function createAddress(place: Place | undefined) {
  // The country is sent even when the place is unknown.
  return { city: place?.city, state: place?.state, zip: place?.zip, country: 'US' };
}

function createEngine(engine: Engine, powerUnit: string | undefined) {
  // A jet drive gets neither propeller type nor material. For the others the material depends on
  // the stored power, before conversion: 99 gives aluminum and 100 gives steel, whatever unit was
  // asked for. The limit of 20 in the conversion is compared with the stored power as well.
  const hasPropeller = engine.category !== 'jet-drive';
  return {
    make: engine.make,
    model: engine.model,
    year: engine.year,
    power: convert(engine.power, powerUnit, engine.power < 20 ? 1 : 0),
    hours: engine.hours,
    ...CATEGORIES[engine.category],
    fuel: FUELS[engine.fuel],
    location: 'Stern',
    propellerType: hasPropeller ? '3 Blade' : undefined,
    propellerMaterial: hasPropeller ? (engine.power < 100 ? 'Aluminum' : 'Steel') : undefined,
    foldingPropeller: false,
    ropeCutter: false,
  };
}

function createOwner({ id, name }: Seller, profile: DealerProfile, activeListings: number) {
  // This is the dealer's own address, which may differ from the place where the boat lies.
  const { city, state, zip } = profile.place;
  return {
    name,
    verifiedCustomer: profile.verified,
    phoneNumbers: [],
    logos: { default: `/img/logos/${id}.png`, enhanced: '' },
    location: { address: { street: profile.street, city, state, zip } },
    badges: { trustedPartnerBadge: profile.badge },
    listingsStats: { activeListings, soldListings: profile.soldListings },
  };
}

/**
 * Called only once a representative is known to exist, which is why the type rules out undefined.
 */
function createSalesRep(salesRep: NonNullable<DealerProfile['salesRep']>) {
  return {
    firstName: salesRep.firstName,
    lastName: salesRep.lastName,
    biography: salesRep.biography,
    salesMessage: salesRep.message,
    phoneNumbers: [],
    verifiedSalesRepBadge: true,
    salesRepImage: salesRep.photo,
  };
}
