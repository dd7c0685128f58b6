/*
 * Prepares a boat's full record for the details screens. normalizeBoatDetails flattens the record
 * itself, and the format functions each turn one part of it, such as engines, sections or address,
 * into display text. They are independent of each other, change none of their input and keep no
 * state between calls. The units come from the caller, except for the overall length, which brings
 * its own.
 */
import { Dimensions, Speeds, Weights, type UnitSystem } from '@/constants/units';

import { getPrice } from './prices';
import { getLocation } from './texts';
import type {
  BoatDetailsApiRecord,
  BoatEngine,
  BoatOwner,
  BoatSalesRep,
  DetailSection,
} from './types';

/**
 * Named once because formatBoatEngines finds the line that needs the power unit by comparing
 * titles.
 */
const POWER_TITLE = 'Total Power';

/**
 * The order here is the order of the lines in an engine block.
 */
const ENGINE_ROWS: readonly (readonly [title: string, field: keyof BoatEngine])[] = [
  ['Engine Make', 'make'],
  ['Engine Model', 'model'],
  ['Engine Year', 'year'],
  [POWER_TITLE, 'power'],
  ['Engine Hours', 'hours'],
  ['Engine Type', 'category'],
  ['Drive Type', 'driveType'],
  ['Fuel Type', 'fuel'],
  ['Location', 'location'],
  ['Propeller Type', 'propellerType'],
  ['Propeller Material', 'propellerMaterial'],
  ['Folding Propeller', 'foldingPropeller'],
  ['Rope Cutter', 'ropeCutter'],
];

/**
 * Finds the kind of unit by an item's exact title. Range is entered last, so it would win over an
 * equal title in the lists before it.
 */
const UNIT_BY_TITLE = new Map<string, 'length' | 'weight' | 'speed' | 'range'>([
  ...Dimensions.map((title) => [title, 'length'] as const),
  ...Weights.map((title) => [title, 'weight'] as const),
  ...Speeds.map((title) => [title, 'speed'] as const),
  ['Range', 'range'],
]);

/**
 * Keeps a row for each title, set or not; the filtering is left to formatBoatEngines. Positions
 * start at 0, so the first engine is headed "Engine 1".
 */
const buildEngine = (engine: BoatEngine, position: number) => ({
  header: `Engine ${position + 1}`,
  data: ENGINE_ROWS.map(([title, field]) => ({ title, value: engine[field] })),
});

/** One block for each engine, with a line for each value that is set. */
export const formatBoatEngines = (
  engines: readonly BoatEngine[] | undefined,
  { power }: Pick<UnitSystem, 'power'>,
) =>
  engines?.map((engine, position) => {
    const { header, data } = buildEngine(engine, position);
    // The filter drops every falsy value, so 0 hours or a false folding propeller leave no line,
    // whereas a power of 350 reads "Total Power: 350 hp" in imperial units.
    return {
      header,
      data: data
        .filter(({ value }) => value)
        .map(({ title, value }) =>
          title === POWER_TITLE ? `${title}: ${value} ${power}` : `${title}: ${value}`,
        ),
    };
  });

/** Writes the user's units behind the measures. */
export const formatBoatDetails = (sections: readonly DetailSection[], units: UnitSystem) =>
  sections.map((section) => ({
    ...section,
    section: section.section ?? 'Details',
    subSections: section.subSections?.map(({ header, data }) => ({
      header,
      data: data
        ?.filter(({ value }) => value !== undefined && value !== null)
        .map((item) => {
          // An item without a title looks up the empty text, finds no kind and stays as it is.
          const kind = UNIT_BY_TITLE.get(item.title ?? '');
          // Lists of values get no unit either. A measure is built anew from title and value, so
          // its other fields are not carried over.
          return kind && !Array.isArray(item.value)
            ? { title: item.title, value: `${item.value} ${units[kind]}` }
            : item;
        }),
    })),
  }));

/**
 * Counts the engines and takes the hours of the first as those of the boat.
 */
export function formatBoatRatings(boat?: Partial<BoatDetailsApiRecord>): {
  engines?: number;
  engineHours?: number | string;
} {
  // Tells a boat that has not been loaded from one without engines: the former gives no figures,
  // the latter 0 and 'N/A'.
  if (!boat || Object.keys(boat).length === 0) return {};
  const { engines = [] } = boat;
  // With ?? an engine of 0 hours shows 0; only missing hours read 'N/A'.
  return { engines: engines.length, engineHours: engines[0]?.hours ?? 'N/A' };
}

export function formatBoatLocation({ location }: Pick<BoatDetailsApiRecord, 'location'>) {
  const { city, state, zip, country = '' } = location?.address ?? {};
  // Missing parts go before the joining, so no stray commas remain: Stuart without a state gives
  // "Stuart, 34994".
  return { address: [city, state, zip].filter(Boolean).join(', '), country };
}

/**
 * Leaves out the boat on screen from a list of others. Ids are compared strictly, so 7 and '7' are
 * different boats.
 */
export const filterDuplicateBoats = <Boat extends { id: unknown }>(
  boat: { id: unknown },
  boats: readonly Boat[],
) => boats.filter(({ id }) => id !== boat.id);

/**
 * Keeps 0 as '0', which a plain truth test would lose.
 */
const textOf = (value: number | string | undefined) =>
  value === undefined || value === null ? undefined : String(value);

/**
 * Names each field instead of spreading the owner, so anything else the backend sends stays
 * behind. A new field reaches the screens only after it is added here.
 */
const pickOwner = (owner: BoatOwner): BoatOwner => ({
  name: owner.name,
  phoneNumbers: owner.phoneNumbers,
  location: owner.location,
  logos: owner.logos,
  verifiedCustomer: owner.verifiedCustomer,
  listingsStats: owner.listingsStats,
  badges: owner.badges,
});

/**
 * Works like pickOwner: only the fields named here are handed on.
 */
const pickSalesRep = (person: BoatSalesRep): BoatSalesRep => ({
  firstName: person.firstName,
  lastName: person.lastName,
  salesMessage: person.salesMessage,
  phoneNumbers: person.phoneNumbers,
  biography: person.biography,
  verifiedSalesRepBadge: person.verifiedSalesRepBadge,
  salesRepImage: person.salesRepImage,
});

/** What the header, the rows, the payment badge and the contact form read of a listing. */
export function normalizeBoatDetails(boat: BoatDetailsApiRecord) {
  const { nominal, unit = '' } = boat.lengths ?? {};
  // A price of 0 or a missing one is passed on untouched, because getPrice would turn either into
  // 'Request a Price'. The picture is the first medium of whatever type.
  return {
    id: boat.id,
    make: boat.make,
    model: boat.model,
    year: boat.year,
    class: boat.class,
    length: nominal == null ? '' : `${nominal} ${unit}`,
    img: boat.media?.[0]?.uri ?? '',
    location: getLocation(boat.location?.address),
    broker: boat.ownerName,
    price: boat.price ? getPrice(boat.price) : boat.price,
    leadValidation: boat.leadValidation,
    monthlyPayment: textOf(boat.monthlyRate?.price),
    monthlyPaymentConditions: boat.monthlyRate?.conditions,
    attributes: boat.attributes,
    owner: boat.owner && pickOwner(boat.owner),
    salesRep: boat.salesRep && pickSalesRep(boat.salesRep),
  };
}

/**
 * Derived from the function, so the type follows each change to the returned object.
 */
export type NormalizedBoatDetails = ReturnType<typeof normalizeBoatDetails>;
