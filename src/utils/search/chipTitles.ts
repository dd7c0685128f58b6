/*
 * Turns raw search values into the short texts shown on filter chips. Values arrive as strings,
 * such as comma-separated lists and "min-max" ranges, or as nested body parameters, and each
 * generator falls back to a bare label when nothing usable is set. Lists end up in `nameOrCount`,
 * while most ranges pass through `describe`, which picks the wording from the bounds that are set.
 * The functions are pure and share no state, so they can be called in any order.
 */
import { CABIN_FILTER_VALUES, SELLER_TYPES } from '@/constants/searchParams';
import { capitalize } from '@/lib/capitalize';

import { BEAM_UNIT, BEAM_VALUE, isRecord, type SearchBodyParams } from './bodyParams';
import { nameOfSlug } from './makeModel';
import { getLoneBound, isValidRangeValue, PASSENGER_CAPACITY_MAX_VALUE, readUpTo } from './ranges';
import { cleanMakes, cleanModels } from './typeClass';

const MAX_LENGTH = 20;

const truncateChipTitle = (title: string): string => title.slice(0, MAX_LENGTH);

/**
 * An entry that comes out empty is replaced by [], which `flatMap` drops, so a trailing comma does
 * not raise the count in a title.
 */
const splitList = (list: string): string[] =>
  list.split(',').flatMap((entry) => capitalize(entry.trim()) || []);

/** The one thing that is chosen, or how many are. */
const nameOrCount = (label: string, names: readonly string[]): string =>
  (names.length === 1 && names[0]) || `${label} (${names.length})`;

const generateCountableTitle = (label: string) => (list: string) =>
  list ? nameOrCount(label, splitList(list)) : label;

export const generateHullMaterialTitle = generateCountableTitle('Hull Material');
export const generateHullShapeTitle = generateCountableTitle('Hull Type');
export const generateFuelTypeTitle = generateCountableTitle('Fuel Type');

/** "1 Cabin", "2 Cabins"; the bare word when there is no number. */
const countOf = (noun: string, text: string): string => {
  // `parseInt` stops at the first character that is not a digit, so the range "2-3" reads as 2 and
  // gives "2 Cabins".
  const count = Number.parseInt(text, 10);
  // Written as a negation so that NaN, from an empty or wordy text, takes this branch along with
  // zero and negative numbers.
  if (!(count > 0)) return `${noun}s`;
  return count === 1 ? `1 ${noun}` : `${count} ${noun}s`;
};

/** How the filters write four and more. */
const MANY: ReadonlySet<string> = new Set([CABIN_FILTER_VALUES.FOUR_PLUS, 'other']);

/**
 * The check for many comes before any parsing, since "other" holds no number and would otherwise
 * end as the bare plural.
 */
export const generateCountTitle = (noun: string) => (count: string) =>
  MANY.has(count) ? `4+ ${noun}s` : countOf(noun, count);

export const generateCabinsTitle = generateCountTitle('Cabin');
export const generateEngineCountTitle = generateCountTitle('Engine');

/**
 * The trailing spaces let the word be put straight in front of an engine name: "2" with "outboard"
 * gives "Twin Outboard".
 */
const ENGINE_COUNTS: Partial<Record<string, string>> = { 1: 'Single ', 2: 'Twin ', 3: 'Triple ' };

export const generateEngineTitle = (engine: string, numberOfEngines: string): string => {
  if (engine) {
    const engines = splitList(engine);
    // A number word is used with exactly one engine type; two types give "Engine (2)", where the
    // figure counts types, not engines. Numbers outside the table, such as "other", add nothing.
    const count = engines.length === 1 ? (ENGINE_COUNTS[numberOfEngines] ?? '') : '';
    return count + nameOrCount('Engine', engines);
  }
  return numberOfEngines ? generateEngineCountTitle(numberOfEngines) : 'Engine';
};

export const generateDraftTitle = (draft: string, unit: string): string => {
  // An unreadable bound parses to NaN, which fails the comparison below and leaves the bare label.
  const depth = Number.parseFloat(getLoneBound(draft));
  return depth > 0 ? `Draft: ${depth}${unit}` : 'Draft';
};

export const generateWarrantyTitle = () => 'Warranty';

export const generateSellerTypeTitle = (sellerType: string): string => {
  if (sellerType === SELLER_TYPES.PRIVATE) return 'Private Seller';
  return sellerType === SELLER_TYPES.DEALER ? 'Dealer' : 'Seller Type';
};

/** Only a zip code has a circle around it; without one a whole state or country is searched. */
export const generatePlaceTitle = (
  text: (field: string) => string,
  distanceUnit: string,
): string => {
  // The state wins over the country when both are set, and no distance is shown.
  if (!text('zip')) return nameOfSlug(text('state') || text('country'));
  const cities = text('city')
    .split(',')
    .map((city) => nameOfSlug(city.trim()));
  // The city is tested first because splitting an empty text still yields one entry. With distance
  // "50" and unit "mi", two cities give "50mi from City (2)", and no city gives "50mi from" and
  // the zip code.
  const place = text('city') ? nameOrCount('City', cities) : text('zip');
  return `${text('distance')}${distanceUnit} from ${place}`;
};

export const generateLocationTitle = ({
  useCurrentLocation,
  place,
  distance,
  distanceUnit,
  isLocationActive,
}: {
  useCurrentLocation: boolean;
  place: string;
  distance: string;
  distanceUnit: string;
  /**
   * The caller decides this; the zip filter passes true when the current location is used or a zip
   * code is set.
   */
  isLocationActive: boolean;
}): string =>
  isLocationActive
    ? `${distance}${distanceUnit} from ${useCurrentLocation ? 'you' : place}`
    : 'Location';

const readMakeModel = (makeModel: string) => ({
  makes: cleanMakes(makeModel).map(nameOfSlug),
  models: cleanModels(makeModel).map(nameOfSlug),
});

export const generateMakeModelTitle = (makeModel: string): string => {
  const { makes, models } = readMakeModel(makeModel);
  const [make] = makes;
  const makeTitle = makes.length > 1 ? `Make (${makes.length})` : make;
  // A make standing alone is cut to 20 characters, but a make joined with a model is returned in
  // full below.
  if (models.length === 0) return truncateChipTitle(makeTitle ?? 'Make');
  // Several makes force a count even for a single model, hence "Make (2) - Model (1)".
  const isCounted = models.length > 1 || makes.length > 1;
  const model = isCounted ? `Model (${models.length})` : (models[0] ?? '');
  return makeTitle ? `${makeTitle} - ${model}` : truncateChipTitle(model);
};

/** Like `generateMakeModelTitle`, but with separate titles for a make and a model chip. */
export const getSplitMakeModelTitles = (
  makeModel: string,
): { makeTitle: string; modelTitle?: string } => {
  const { makes, models } = readMakeModel(makeModel);
  // Without a make the models are ignored too, and the missing `modelTitle` means that the model
  // filter shows no chip.
  if (makes.length === 0) return { makeTitle: 'Make' };
  const makeTitle = truncateChipTitle(nameOrCount('Make', makes));
  return models.length === 0
    ? { makeTitle }
    : { makeTitle, modelTitle: truncateChipTitle(nameOrCount('Model', models)) };
};

type Wording = {
  /** The whole title while neither bound is set. */
  label: string;
  /**
   * Goes in front of set bounds only; the label is used without it.
   */
  prefix?: string;
  over?: string;
  under?: string;
  write?: (bound: string) => string;
};

const describe = (
  min: string,
  max: string,
  { label, prefix = '', over = 'Over', under = 'Under', write = String }: Wording,
): string => {
  // Zero counts as not set, so "0-0" ends in the label. For "-500000" only the maximum is valid,
  // which gives "Under $500K".
  const hasMin = isValidRangeValue(min);
  const hasMax = isValidRangeValue(max);
  if (hasMin && hasMax) return `${prefix}${write(min)} to ${write(max)}`;
  if (hasMin) return `${prefix}${over} ${write(min)}`;
  return hasMax ? `${prefix}${under} ${write(max)}` : label;
};

const describeRange = (range: string, wording: Wording): string => {
  // A text without a dash becomes the minimum alone, so "20" reads the same as "20-".
  const [min = '', max = ''] = range.split('-');
  return describe(min, max, wording);
};

const THOUSAND = 1000;

/** "$50K", "$999"; the decimals of thousands follow a comma. */
export const formatPriceValue = (text: string): string => {
  const price = Number.parseInt(text, 10);
  if (Number.isNaN(price)) return 'Price';
  if (price < THOUSAND) return `$${price.toLocaleString('en-US')}`;
  // 15500 becomes 15.5 and then "$15,5K"; 1004000 has no decimals, and its comma groups thousands:
  // "$1,004K".
  return `$${(price / THOUSAND).toLocaleString('en-US').replace('.', ',')}K`;
};

export const generateLengthTitle = (range: string, unit: string): string =>
  describeRange(range, { label: 'Length', prefix: 'Length: ', write: (bound) => bound + unit });

export const generateYearTitle = (range: string): string =>
  describeRange(range, { label: 'Year', over: 'After', under: 'Before' });

/** The price chip's title; "Price Drop" only when no price range is set. */
export const generatePriceTitle = (range: string, priceRevisedSince = ''): string =>
  describeRange(range, {
    label: range.length <= 1 && priceRevisedSince ? 'Price Drop' : 'Price',
    write: formatPriceValue,
  });

export const generateBeamTitle = (min: string, max: string, unit: string): string =>
  describe(min, max, {
    label: 'Beam',
    prefix: 'Beam: ',
    write: (bound) => bound + (unit || 'ft'),
  });

export const generateBodyBeamTitle = (bodyParams: SearchBodyParams, lengthUnit: string): string => {
  // The passed length unit applies only when the search body names no unit of its own.
  const { [BEAM_VALUE]: range, [BEAM_UNIT]: unit = lengthUnit } = isRecord(
    bodyParams.specifications,
  )
    ? bodyParams.specifications
    : {};
  const boundOf = (side: 'gt' | 'lt') => {
    const bound = isRecord(range) ? range[side] : undefined;
    // Anything but a number counts as an open bound, since the body's content is not checked
    // beforehand.
    return typeof bound === 'number' ? String(bound) : '';
  };
  return generateBeamTitle(boundOf('gt'), boundOf('lt'), String(unit));
};

/** The set bounds of the seating capacity, as texts. */
export const getPassengerBounds = (bodyParams: SearchBodyParams): [min: string, max: string] => {
  const { seatingCapacity } = isRecord(bodyParams.safety) ? bodyParams.safety : {};
  const { gt, lt } = isRecord(seatingCapacity) ? seatingCapacity : {};
  // A minimum of zero or a maximum at the slider's end restricts nothing, so both become "" and
  // `describe` treats them as open.
  return [
    typeof gt === 'number' && gt > 0 ? String(gt) : '',
    typeof lt === 'number' && lt > 0 && lt < PASSENGER_CAPACITY_MAX_VALUE ? String(lt) : '',
  ];
};

export const generatePassengerCapacityTitle = (bodyParams: SearchBodyParams): string =>
  describe(...getPassengerBounds(bodyParams), { label: 'Passengers', prefix: 'Passengers: ' });

export const generateEngineHoursTitle = (range: string): string => {
  const hours = readUpTo(range);
  // After `readUpTo`, a text without a dash is an upper bound, unlike in `describeRange`: "0-5000"
  // gives "< 5000h", while "1000-" keeps its dash and gives "> 1000h".
  if (!hours.includes('-')) {
    return Number.parseInt(hours, 10) > 0 ? `Engine Hours: < ${hours}h` : 'Engine Hours';
  }
  const [min = '', max = ''] = hours.split('-');
  if (!isValidRangeValue(min)) return 'Engine Hours';
  return isValidRangeValue(max) ? `Engine Hours: ${min}h to ${max}h` : `Engine Hours: > ${min}h`;
};
