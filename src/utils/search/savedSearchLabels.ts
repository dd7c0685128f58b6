/*
 * Turns a key of a saved search, in its older or its current form, into the text that people read.
 * A key with a display label of its own gets that label at once. Otherwise the table gives the
 * key's path, and the label is built from the end of that path. A key that is not known in any of
 * these ways gets an empty text, so a caller can tell it apart from a labelled one.
 */
import { capitalize } from '@/lib/capitalize';

import { SEARCH_PARAMS_KEY_MAP } from './searchFields';

/** The path that each key of an older or foreign saved search stands for. */
export const SAVED_SEARCH_KEY_PATHS: Readonly<Record<string, string>> = {
  typeClass: 'multiFacetedBoatTypeClass',
  typesClasses: 'multiFacetedBoatTypeClass',
  makeModel: 'multiFacetedMakeModel',
  makesModels: 'multiFacetedMakeModel',
  length: 'length',
  lengths: 'length',
  price: 'price',
  year: 'year',
  years: 'year',
  locationMode: 'locationMode',
  country: 'country',
  subdivision: 'subdivision',
  US_state: 'subdivision',
  state: 'state',
  cities: 'city',
  condition: 'condition',
  sellerType: 'sellerType',
  hullMaterials: 'hullMaterial',
  dryWeight: 'specifications.dimensions.weights.dry.value',
  grossTonnage: 'specifications.dimensions.grossTonnage',
  beam: 'specifications.dimensions.beam.value',
  maxDraft: 'specifications.dimensions.maxDraft.value',
  draft: 'draft',
  bridgeClearance: 'specifications.dimensions.maxBridgeClearance.value',
  mastHeight: 'specifications.dimensions.mastHeight.value',
  freeboard: 'specifications.dimensions.freeboard.value',
  numberOfCabins: 'cabins',
  cabins: 'accommodation.cabins',
  crewCabins: 'accommodation.crewCabins',
  guestCabins: 'accommodation.guestCabins',
  heads: 'accommodation.heads',
  crewHeads: 'accommodation.crewHeads',
  guestHeads: 'accommodation.guestHeads',
  storageCapacity: 'accommodation.storageCapacity',
  engineType: 'engine',
  engineTypes: 'engine',
  engineMake: 'specifications.engines.normalizedMake',
  engineMakes: 'specifications.engines.normalizedMake',
  totalHorsepower: 'specifications.totalHorsepower',
  numberOfEngines: 'specifications.numberOfEngines',
  engineCount: 'specifications.numberOfEngines',
  enginePower: 'specifications.engines.power.value',
  engineYear: 'specifications.engines.year',
  engineHours: 'specifications.engines.hours',
  engineDuoProp: 'specifications.engines.duoProp',
  fuelTypes: 'fuelType',
  fuelCapacity: 'specifications.tanks.fuel.capacity.value',
  fuelQuantity: 'specifications.tanks.fuel.quantity',
  electronics: 'features.predefined.electronics.code',
  electricalEquipment: 'features.predefined.electrical-equipment.code',
  interiorEquipment: 'features.predefined.inside-equipment.code',
  exteriorEquipment: 'features.predefined.outside-equipment-extras.code',
  specialFeatures: 'features.predefined.additional-equipment.code',
  rigging: 'features.predefined.rigging.code',
  covers: 'features.predefined.covers.code',
  sails: 'features.predefined.sails.code',
  seatingCapacity: 'safety.seatingCapacity',
  dealerName: 'dealerName',
  hullShape: 'hull.shape',
  hullType: 'hull.shape',
  hullWarranty: 'hullWarranty',
  priceRevisedSince: 'priceRevisedSince',
  keywords: 'descriptions',
};

/**
 * Lets a key that is already a path, such as "accommodation.heads", count as known although it is
 * not a key of the table.
 */
const PATHS = new Set(Object.values(SAVED_SEARCH_KEY_PATHS));
const EQUIPMENT_PREFIX = 'features.predefined.';
/**
 * Endings that name no filter by themselves: "specifications.dimensions.beam.value" is labelled
 * from "beam".
 */
const TRAILING_WORDS = new Set(['value', 'code', 'unit', 'quantity']);
/**
 * Parents without which the last word would be unclear: "hull.shape" needs both words, while
 * "accommodation.heads" does without its parent.
 */
const PARENT_WORDS = new Set(['crew', 'guest', 'engine', 'engines', 'hull', 'fuel']);

/**
 * The spread stands first, so the entry written out here wins if the shared map has the same key.
 */
const LABELS: Readonly<Record<string, string>> = {
  ...SEARCH_PARAMS_KEY_MAP,
  'safety.seatingCapacity': 'Passengers',
};

/** What a key of a saved search stands for: the key itself unless the table knows better. */
export const getSavedSearchKeyPath = (key: string): string =>
  Object.hasOwn(SAVED_SEARCH_KEY_PATHS, key) ? SAVED_SEARCH_KEY_PATHS[key]! : key;

export const isEquipmentPath = (path: string): boolean =>
  path.startsWith(EQUIPMENT_PREFIX) && path.endsWith('.code');

const toWords = (part: string) => capitalize(part.replaceAll('-', ' '));

const buildPathBasedLabel = (path: string): string => {
  // Empty parts, as from a doubled or trailing dot, are dropped so that they cannot become the
  // last word.
  const parts = path.split('.').filter(Boolean);
  // The equipment group is the third part: "features.predefined.electrical-equipment.code" is
  // labelled from "electrical-equipment".
  if (isEquipmentPath(path)) return toWords(parts[2] ?? '');
  // One part is kept in any case, so a path that is just "value" still has a word to show.
  while (parts.length > 1 && TRAILING_WORDS.has(parts.at(-1)!)) parts.pop();
  // Reversing in place is harmless because the array was made above; the defaults cover a path
  // without parts.
  const [last = '', parent = ''] = parts.reverse();
  // For "specifications.tanks.fuel.capacity.value", "value" is gone by now, "capacity" is last and
  // its parent "fuel" goes before it.
  return PARENT_WORDS.has(parent) ? `${capitalize(parent)} ${capitalize(last)}` : toWords(last);
};

/** The label of a saved search's key; empty for a key that nobody knows. */
export const getSavedSearchLabel = (key: string): string => {
  // The key is looked up as given, before the table can map it, so its own label takes precedence
  // over one built from a path. The own-property test keeps a key like "constructor" from finding
  // an inherited member.
  if (Object.hasOwn(LABELS, key)) return LABELS[key]!;
  const path = getSavedSearchKeyPath(key);
  // A key such as "price" maps to itself, so the first test misses it and the set of paths has to
  // recognise it.
  const isKnown = path !== key || PATHS.has(key) || key.startsWith(EQUIPMENT_PREFIX);
  return isKnown ? buildPathBasedLabel(path) : '';
};
