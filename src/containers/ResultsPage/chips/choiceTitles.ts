/*
 * Turns the raw text of chosen filters into short chip titles. Comma lists pass through splitList
 * and then nameOrCount, so a single choice shows its name and several show the label with a count.
 * Numbers pass through countOf, and make and model text is first turned into names by
 * readMakeModel. Where a filter has no usable value, a plain label usually stands in.
 */
import { CABIN_FILTER_VALUES, SELLER_TYPES } from '@/shared/constants/searchParams';
import { capitalize } from '@/shared/lib/capitalize';
import { nameOfSlug } from '@/utils/search/makeModel';
import { cleanMakes, cleanModels } from '@/utils/search/typeClass';

const MAX_LENGTH = 20;

/**
 * Cuts hard at MAX_LENGTH without adding an ellipsis; shorter titles come back unchanged.
 */
export const truncateChipTitle = (title: string): string => title.slice(0, MAX_LENGTH);

/**
 * An entry whose capitalized text is empty becomes [], which flatMap drops, so stray commas do not
 * raise the count.
 */
const splitList = (list: string): string[] =>
  list.split(',').flatMap((entry) => capitalize(entry.trim()) || []);

/** The one thing that is chosen, or how many are. */
const nameOrCount = (label: string, names: readonly string[]): string =>
  (names.length === 1 && names[0]) || `${label} (${names.length})`;

/**
 * Takes the label first, so each filter gets its own writer: with 'Fuel Type', an empty list gives
 * "Fuel Type" and two entries give "Fuel Type (2)".
 */
const generateCountableTitle = (label: string) => (list: string) =>
  list ? nameOrCount(label, splitList(list)) : label;

export const generateHullMaterialTitle = generateCountableTitle('Hull Material');
export const generateHullShapeTitle = generateCountableTitle('Hull Type');
export const generateFuelTypeTitle = generateCountableTitle('Fuel Type');

/** "1 Cabin", "2 Cabins"; the bare word when there is no number. */
const countOf = (noun: string, text: string): string => {
  const count = Number.parseInt(text, 10);
  // Negating the comparison also catches NaN, which a test for count <= 0 would let through.
  if (!(count > 0)) return `${noun}s`;
  return count === 1 ? `1 ${noun}` : `${count} ${noun}s`;
};

export const generateCabinsTitle = (cabins: string): string =>
  cabins === CABIN_FILTER_VALUES.FOUR_PLUS ? '4+ Cabins' : countOf('Cabin', cabins);

/**
 * The trailing spaces matter, because the word is put straight in front of the engine name.
 */
const ENGINE_COUNTS: Partial<Record<string, string>> = { 1: 'Single ', 2: 'Twin ', 3: 'Triple ' };

export const generateEngineTitle = (engine: string, numberOfEngines: string): string => {
  if (engine) {
    const engines = splitList(engine);
    // The count word fits only a single engine type: one type with '2' reads "Twin Inboard", while
    // two types read "Engine (2)", where 2 counts types and not engines.
    const count = engines.length === 1 ? (ENGINE_COUNTS[numberOfEngines] ?? '') : '';
    return count + nameOrCount('Engine', engines);
  }
  // Has to come before the parse, since 'other' parses to NaN and would end as the bare label.
  if (numberOfEngines === 'other') return '4+ Engines';
  // Checked here because countOf would answer a missing number with the plural "Engines".
  return Number.parseInt(numberOfEngines, 10) > 0 ? countOf('Engine', numberOfEngines) : 'Engine';
};

export const generateDraftTitle = (draft: string, unit: string): string => {
  const depth = Number.parseInt(draft, 10);
  return depth > 0 ? `Draft: ${depth}${unit}` : 'Draft';
};

export const generateWarrantyTitle = () => 'Warranty';

export const generateSellerTypeTitle = (sellerType: string, isActive: boolean): string => {
  if (isActive && sellerType === SELLER_TYPES.PRIVATE) return 'Private Seller';
  return isActive && sellerType === SELLER_TYPES.DEALER ? 'Dealer' : 'Seller Type';
};

export const generateCityTitle = (city: string, state: string): string => {
  const cities = splitList(city);
  return cities.length > 0 ? nameOrCount('City', cities) : state || 'City';
};

export const generateLocationTitle = ({
  useCurrentLocation,
  zip,
  distance,
  distanceUnit,
  isLocationActive,
}: {
  useCurrentLocation: boolean;
  zip: string;
  distance: string;
  distanceUnit: string;
  isLocationActive: boolean;
}): string =>
  isLocationActive
    ? `${distance}${distanceUnit} from ${useCurrentLocation ? 'you' : zip}`
    : 'Location';

const readMakeModel = (makeModel: string) => ({
  makes: cleanMakes(makeModel).map(nameOfSlug),
  models: cleanModels(makeModel).map(nameOfSlug),
});

export const generateMakeModelTitle = (makeModel: string): string => {
  const { makes, models } = readMakeModel(makeModel);
  const [make] = makes;
  const makeTitle = makes.length > 1 ? `Make (${makes.length})` : make;
  if (models.length === 0) return truncateChipTitle(makeTitle ?? 'Make');
  // One make with two models gives "Yamaha - Model (2)". With several makes even a single model is
  // counted, as in "Make (2) - Model (1)", because its name would not tell which make it belongs
  // to.
  const isCounted = models.length > 1 || makes.length > 1;
  const model = isCounted ? `Model (${models.length})` : (models[0] ?? '');
  return makeTitle ? `${makeTitle} - ${model}` : truncateChipTitle(model);
};

/** The same for two chips. */
export const getSplitMakeModelTitles = (
  makeModel: string,
): { makeTitle: string; modelTitle?: string } => {
  const { makes, models } = readMakeModel(makeModel);
  if (makes.length === 0) return { makeTitle: 'Make' };
  const makeTitle = truncateChipTitle(nameOrCount('Make', makes));
  return models.length === 0
    ? { makeTitle }
    : { makeTitle, modelTitle: truncateChipTitle(nameOrCount('Model', models)) };
};
