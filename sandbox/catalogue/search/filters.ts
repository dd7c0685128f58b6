/*
 * Turns the query and body of a search into tests that run on each boat. createFilters hands every
 * parameter to a small builder that returns a list, which is empty if the parameter asks for
 * nothing, so an absent filter excludes no boat. The parameters are parsed once, when the lists
 * are built. Tests in a list must all hold, while several values within one parameter are
 * alternatives, except for the feature codes in the body.
 */
import { classOf } from '../classes.ts';
import { milesBetween, placeOfZip, readPosition } from '../places.ts';
import type { Position } from '../places.ts';
import type { Boat } from '../types.ts';
import { lengthIn } from '../units.ts';
import {
  flattenBody,
  isWithin,
  readBounds,
  readList,
  readMiles,
  readRange,
  readSegments,
} from './requestValues.ts';
import type { Range } from './requestValues.ts';
import { nameSlug, namesMatcher } from './slugs.ts';
import { stateCode } from './states.ts';

export type Test = (boat: Boat) => boolean;

export type Query = Record<string, string>;

export type Filters = {
  common: Test[];
  /** A facet shows what would match without its own filter, so these are kept apart. */
  boatClass: Test[];
  makeModel: Test[];
  hullMaterial: Test[];
  hullShape: Test[];
};

export function createFilters(query: Query, body: unknown): Filters {
  return {
    common: [
      ...RANGES.flatMap(({ field, read }) => rangeTest(readRange(query[field]), query.uom, read)),
      ...CHOICES.flatMap(({ field, read }) => choiceTest(readList(query[field]), read)),
      ...placeTests(query),
      ...cabinTests(query.cabins),
      ...bodyTests(flattenBody(body)),
      ...(query.hullWarranty === 'true' ? [(boat: Boat) => boat.hull.warranty] : []),
      ...priceDropTests(query.priceRevisedSince),
    ],
    boatClass: [
      ...classTests(query.multiFacetedBoatTypeClass),
      ...(readList(query.class).length > 0 ? [classListTest(readList(query.class))] : []),
    ],
    makeModel: [
      ...makeModelTests(query.multiFacetedMakeModel),
      ...nameTests(query.make, (boat) => boat.make),
      ...nameTests(query.model, (boat) => boat.model),
    ],
    hullMaterial: hullTests(query.hullMaterial, (boat) => boat.hull.material),
    hullShape: hullTests(query.hullShape, (boat) => boat.hull.shape),
  };
}

type ReadNumber = (boat: Boat, uom: string | undefined) => number | undefined;

const RANGES: { field: string; read: ReadNumber }[] = [
  { field: 'price', read: (boat) => boat.price },
  { field: 'year', read: (boat) => boat.year },
  { field: 'length', read: (boat, uom) => lengthIn(boat.lengthFt, uom) },
  { field: 'draft', read: (boat, uom) => lengthIn(boat.draftFt, uom) },
  { field: 'engineOneHours', read: (boat) => boat.engines[0]?.hours },
];

/**
 * The boat's value is read in the unit of the request, which leaves the bounds as they were sent.
 */
function rangeTest(range: Range | undefined, uom: string | undefined, read: ReadNumber): Test[] {
  return range ? [(boat) => isWithin(read(boat, uom), range)] : [];
}

const CHOICES: { field: string; read: (boat: Boat) => string | undefined }[] = [
  { field: 'condition', read: (boat) => boat.condition },
  { field: 'sellerType', read: (boat) => (boat.seller.kind === 'dealer' ? 'dealer' : 'owner') },
  { field: 'fuelType', read: (boat) => boat.engines[0]?.fuel },
  { field: 'engine', read: (boat) => boat.engines[0]?.category },
  { field: 'numberOfEngines', read: (boat) => engineCount(boat.engines.length) },
];

/**
 * A boat without the value reads as an empty text, so one without engines doesn't match a chosen
 * fuel.
 */
function choiceTest(wanted: string[], read: (boat: Boat) => string | undefined): Test[] {
  return wanted.length > 0 ? [(boat) => wanted.includes(read(boat) ?? '')] : [];
}

/**
 * Both 0 and 4 engines come out as "other".
 */
function engineCount(count: number): string {
  return count >= 1 && count <= 3 ? String(count) : 'other';
}

/** Where distances are measured from: the zip's town, else the position. */
export function searchPosition(query: Query): Position | undefined {
  return query.zip ? placeOfZip(query.zip) : readPosition(query);
}

function placeTests(query: Query): Test[] {
  const center = searchPosition(query);
  // An unknown zip matches nothing. Without this line the distance would be dropped and the search
  // would return boats from everywhere.
  if (query.zip && !center) return [() => false];
  const state = query.state && stateCode(query.state);
  const inState: Test[] = state ? [(boat) => boat.place?.state === state] : [];
  const miles = readMiles(query.distance);
  // A distance needs a center and a center needs a distance: a zip alone doesn't narrow the
  // results.
  if (!center || !miles) return inState;
  const isClose: Test = ({ place }) => place !== undefined && milesBetween(center, place) <= miles;
  return [...inState, isClose];
}

/** One number is exactly that many here, unlike in the other ranges. */
function cabinTests(text: string | undefined): Test[] {
  const range = readRange(text);
  // An upper bound of 0 counts as no filter, not as a search for boats without cabins.
  if (!range || range.max === 0) return [];
  // "2" becomes 2 to 2, while "2-4" and "2-" keep the range that was read.
  const exact = text?.includes('-') ? range : { min: range.min, max: range.min };
  return [(boat) => isWithin(boat.cabins, exact)];
}

function priceDropTests(since: string | undefined): Test[] {
  // The first ten characters of an ISO time are its date, and such dates sort correctly as text. A
  // boat without a price drop compares as an empty text and fails.
  return since ? [(boat) => (boat.priceDrop?.date ?? '') >= since.slice(0, 10)] : [];
}

/** Matches whole types, or classes listed under their type; a class given as a type fails. */
function classTests(text: string | undefined): Test[] {
  const segments = readSegments(text);
  if (segments.length === 0) return [];
  // For the type "power" with the member "power-pontoon", the class must be listed and also begin
  // with "power-". Without members the part before the first hyphen decides. "pwc" is no such
  // part, so it is recognised by the heading of the class.
  return [
    ({ boatClass }) =>
      segments.some(({ heads: [type], members }) =>
        members.length > 0
          ? members.includes(boatClass) && boatClass.startsWith(`${type}-`)
          : type === boatClass.split('-')[0] ||
            (type === 'pwc' && classOf(boatClass).heading === 'PWCs'),
      ),
  ];
}

/**
 * Accepts a full class, the start of one or a display name. The hyphen after the start makes whole
 * words count: "power" finds "power-sportfish", but "power-sport" doesn't.
 */
function classListTest(wanted: string[]): Test {
  return ({ boatClass }) => {
    const { name, heading } = classOf(boatClass);
    return wanted.some(
      (value) =>
        boatClass === value ||
        boatClass.startsWith(`${value}-`) ||
        (value === 'pwc' && heading === 'PWCs') ||
        nameSlug(name) === nameSlug(value),
    );
  };
}

/** Tells slugs from display names: a slug contains no whitespace. */
function isOneWord(text: string): boolean {
  return !/\s/.test(text);
}

/**
 * Make and model are checked within the same segment, so a model listed under one make doesn't let
 * in another make's boat. A segment without models accepts every model of its make.
 */
function makeModelTests(text: string | undefined): Test[] {
  const segments = readSegments(text).map(({ heads, members }) => ({
    isMake: namesMatcher(heads.filter(isOneWord)),
    isModel: members.length > 0 ? namesMatcher(members.filter(isOneWord)) : () => true,
  }));
  if (segments.length === 0) return [];
  return [
    ({ make, model }) => segments.some(({ isMake, isModel }) => isMake(make) && isModel(model)),
  ];
}

/**
 * Unlike the combined make and model parameter, this one also takes names that contain spaces.
 */
function nameTests(text: string | undefined, read: (boat: Boat) => string): Test[] {
  const names = readList(text);
  if (names.length === 0) return [];
  const matches = namesMatcher(names);
  return [(boat) => matches(read(boat))];
}

function hullTests(text: string | undefined, read: (boat: Boat) => string): Test[] {
  // Spaces and slashes become hyphens to fit the codes, as in "carbon/fiber" to "carbon-fiber".
  const wanted = readList(text).map((item) => item.replace(/[\s/-]+/g, '-'));
  if (wanted.length === 0) return [];
  // Plain "fiberglass" is no code of its own; it stands for both the composite and the reinforced
  // kind.
  const coversAll = wanted.includes('fiberglass');
  return [
    (boat) => wanted.includes(read(boat)) || (coversAll && read(boat).startsWith('fiberglass-')),
  ];
}

/**
 * Expects the body already flattened to keys with dots. A beam in any unit but "m" is taken as
 * feet.
 */
function bodyTests(body: Record<string, unknown>): Test[] {
  const unit = body['specifications.dimensions.beam.unit'] === 'm' ? 'm' : 'ft';
  const ranges: [string, (boat: Boat) => number][] = [
    ['specifications.dimensions.beam.value', (boat) => lengthIn(boat.beamFt, unit)],
    ['safety.seatingCapacity', (boat) => boat.seats],
    ['accommodation.cabins', (boat) => boat.cabins],
  ];
  // A key may hold one code or a list. Blank and non-text values are dropped, so that an empty
  // selection doesn't filter. Of the codes that remain, a boat must have every one.
  const codes = Object.entries(body)
    .filter(([key]) => key.startsWith('features.') && key.endsWith('.code'))
    .flatMap(([, value]) => (Array.isArray(value) ? value : [value]))
    .filter((code): code is string => typeof code === 'string' && code.trim() !== '')
    .map((code) => code.trim());
  return [
    ...ranges.flatMap(([key, read]) => rangeTest(readBounds(body[key]), unit, read)),
    ...(codes.length > 0
      ? [(boat: Boat) => codes.every((code) => boat.features.includes(code))]
      : []),
  ];
}
