import {
  CABIN_FILTER_VALUES,
  ENGINE_TYPES,
  SEARCH_VALUES,
  SELLER_TYPES,
} from '@/constants/searchParams';
import { DEFAULT_CURRENCY, type UnitSystem } from '@/constants/units';
import { capitalize } from '@/lib/capitalize';

import { formatPrice } from '../boats/prices';
import type { SearchBodyParams } from './bodyParams';
import * as chipTitles from './chipTitles';
import { formatHullOptions, hullDisplayToSlug } from './hullOptions';
import { normalizeMakeModelValue } from './makeModel';
import { priceDropDate } from './priceDropDate';
import * as prompt from './promptParsers';
import {
  BEAM_MAX_VALUE,
  formatPriceRange,
  formatRangeWithOperators,
  mapDraft,
  mapEngineHours,
  PASSENGER_CAPACITY_MAX_VALUE,
  readUpTo,
} from './ranges';
import { getTypeAndClassChipLabel, type TypeClassSection } from './typeClass';

type Units = Pick<UnitSystem, 'distance' | 'length'>;

/** Reads a field of the search, or a whole range; "" when it is not set. */
type ReadText = (field: string) => string;

/** The search data available to a chip's `title` function. */
export type ChipSource = {
  text: ReadText;
  /** A search in plain words set the field. */
  isFromPrompt: (field: string) => boolean;
  useCurrentLocation: boolean;
  bodyParams: SearchBodyParams;
  units: Units;
  typeClassOptions: readonly TypeClassSection[];
};

/** A field of the search's query. */
export type SearchFieldRow = {
  /** The field's label among a saved search's criteria. */
  label?: string;
  default?: string | number | boolean;
  /** The default search does not hold the field at all. */
  hasNoDefault?: true;
  /** The value as requests send it. */
  request?: (value: unknown, units: Units) => unknown;
  /** Where requests put a count or a range of counts: in the body, not in the query. */
  requestPath?: string;
  /** Converts the value that the natural-language search returns for this field. */
  prompt?: (value: string, answer: Partial<Record<string, unknown>>) => string;
};

export type Filter = SearchFieldRow & {
  /** Its title among the filters, where that is not the label. */
  title?: string;
  /** The section of the filters screen; several filters can share one. */
  section?: string;
  /** Stands behind "View more filters"; `MainFilters` lays out the others. */
  isAdvanced?: true;
  /** Mutually exclusive values; `noChoice` labels the pill that clears them. */
  choices?: readonly { label: string; value: string; trackingValue?: string }[];
  noChoice?: 'All' | 'Any';
  testID?: string;
  /** Two bounds: the search holds them as two fields, named after the filter. */
  isRange?: true;
  /** Sent in the body, not the query: `resolveFilterState` sets it, `removeChip` clears it. */
  isBodyParam?: true;
  slider?: {
    max: number;
    numberSteps: number;
    isLength?: true;
    mask?: (digits: string) => string;
    formatLabel?: (value: number, unit: string) => string;
  };
  chip?: {
    /** It begins with "nlp_" where a search in plain words can fill the filter. */
    id: string;
    /** Sort order among chips of equal priority. */
    order: number;
    /** The chip is shown even when the filter is not set. */
    isPermanent?: true;
    /** The fields that the chip represents and clears, if not just the filter's own. */
    fields?: readonly string[];
    /** The chip's text; without one, no chip is shown. */
    title: (value: string, source: ChipSource) => string | undefined;
  };
  /** Formats the value for a saved search's criteria; by default it is shown as it is. */
  criterion?: (value: string, text: ReadText) => string;
};

// A plain "&" would end the field: the backend expects it written this way.
const escapeAmpersands = (value: unknown) => String(value).replace(/&/g, '%26');
const writeHull = (value: unknown) => hullDisplayToSlug(String(value));

/**
 * Every filter, in the order in which people read them. Chips, sections, requests, saved searches
 * and the default search follow from these rows.
 */
export const FILTERS = {
  zip: {
    label: 'Zip Code',
    section: 'location',
    chip: {
      id: 'location',
      isPermanent: true,
      order: 1,
      title: (zip, { text, units, useCurrentLocation }) =>
        chipTitles.generateLocationTitle({
          useCurrentLocation,
          place: zip,
          distance: text('distance'),
          distanceUnit: units.distance,
          isLocationActive: useCurrentLocation || zip !== '',
        }),
    },
    prompt: String,
  },
  condition: {
    label: 'Condition',
    section: 'condition',
    choices: [
      { label: 'New', value: 'new' },
      { label: 'Used', value: 'used' },
    ],
    noChoice: 'All',
    testID: 'condition-pill-bar',
    chip: {
      id: 'condition',
      isPermanent: true,
      order: 2,
      title: (value) => capitalize(value) || 'Condition',
    },
    criterion: capitalize,
    prompt: (value) => hullDisplayToSlug(value).replace(/^all$/, ''),
  },
  length: {
    label: 'Length',
    section: 'length',
    isRange: true,
    slider: {
      max: 101,
      numberSteps: 100,
      isLength: true,
      formatLabel: (value, unit) => value + unit,
    },
    chip: {
      id: 'length',
      isPermanent: true,
      order: 3,
      title: (range, { units }) => chipTitles.generateLengthTitle(range, units.length),
    },
    criterion: (range, text) =>
      range && `${formatRangeWithOperators(range, text('uom'), 'length')} long`,
  },
  year: {
    label: 'Year',
    section: 'year',
    isRange: true,
    chip: { id: 'year', isPermanent: true, order: 4, title: chipTitles.generateYearTitle },
    criterion: (range) => range && formatRangeWithOperators(range, '', 'year'),
  },
  price: {
    label: 'Price',
    section: 'price',
    isRange: true,
    slider: {
      max: 1_004_000,
      numberSteps: 251,
      mask: (digits) => formatPrice(digits, DEFAULT_CURRENCY),
      formatLabel: (value) => formatPrice(value, DEFAULT_CURRENCY),
    },
    chip: {
      id: 'price',
      isPermanent: true,
      order: 5,
      title: (range, { text, isFromPrompt }) =>
        chipTitles.generatePriceTitle(
          range,
          isFromPrompt('priceRevisedSince') ? '' : text('priceRevisedSince'),
        ),
    },
    criterion: (range, text) =>
      [range && formatPriceRange(range), text('priceRevisedSince') && 'Recent Price Drop']
        .filter(Boolean)
        .join(', '),
  },
  priceRevisedSince: {
    label: 'Recent Price Drop',
    section: 'price',
    chip: {
      id: 'ai_body_param:priceRevisedSince',
      order: 0,
      // Only for a natural-language search; when set by hand, it shows in the price chip.
      title: (_date, { isFromPrompt }) =>
        isFromPrompt('priceRevisedSince') ? 'Price Drop' : undefined,
    },
    criterion: () => '',
    request: priceDropDate,
    prompt: prompt.mapNLPPriceRevisedSince,
  },
  multiFacetedBoatTypeClass: {
    label: 'Type/Class',
    title: 'Category & Type',
    section: 'category_type',
    chip: {
      id: 'nlp_type_and_class',
      order: 12,
      title: (value, { typeClassOptions }) => getTypeAndClassChipLabel(typeClassOptions, value),
    },
    criterion: String,
    request: escapeAmpersands,
    prompt: String,
  },
  multiFacetedMakeModel: {
    label: 'Make/Model',
    title: 'Make',
    section: 'make',
    chip: {
      id: 'nlp_make_model',
      order: 13,
      title: (value, { isFromPrompt }) =>
        isFromPrompt('multiFacetedMakeModel')
          ? chipTitles.getSplitMakeModelTitles(value).makeTitle
          : chipTitles.generateMakeModelTitle(value),
    },
    criterion: String,
    request: escapeAmpersands,
    prompt: normalizeMakeModelValue,
  },
  model: {
    label: 'Model',
    section: 'model',
    chip: {
      id: 'nlp_model',
      order: 14,
      fields: ['multiFacetedMakeModel'],
      title: (_model, { text, isFromPrompt }) =>
        isFromPrompt('multiFacetedMakeModel')
          ? chipTitles.getSplitMakeModelTitles(text('multiFacetedMakeModel')).modelTitle
          : undefined,
    },
    request: escapeAmpersands,
  },
  fuelType: {
    label: 'Fuel',
    title: 'Fuel Type',
    section: 'fuel_type',
    isAdvanced: true,
    choices: [
      { label: 'Gas', value: 'gasoline' },
      { label: 'Diesel', value: 'diesel' },
      { label: 'Electric', value: 'electric' },
      { label: 'Other', value: 'other' },
    ],
    noChoice: 'All',
    chip: { id: 'nlp_fuel_type', order: 10, title: chipTitles.generateFuelTypeTitle },
    criterion: capitalize,
    prompt: hullDisplayToSlug,
  },
  engine: {
    label: 'Engine',
    title: 'Engine Type',
    section: 'engine',
    isAdvanced: true,
    choices: [
      { label: 'Inboard', value: ENGINE_TYPES.INBOARD },
      { label: 'Outboard', value: ENGINE_TYPES.OUTBOARD },
      { label: 'I/O', value: ENGINE_TYPES.INBOARD_OUTBOARD },
      { label: 'Jet-Drive', value: ENGINE_TYPES.JET_DRIVE },
    ],
    noChoice: 'All',
    testID: 'engine-type-pill-bar',
    chip: {
      id: 'nlp_engine',
      order: 11,
      fields: ['engine', 'numberOfEngines'],
      title: (engine, { text }) => chipTitles.generateEngineTitle(engine, text('numberOfEngines')),
    },
    criterion: capitalize,
    prompt: (engine) => prompt.parseNLPEngine(engine).engine,
  },
  numberOfEngines: {
    label: 'Engines',
    title: 'Number of Engines',
    section: 'engine',
    isAdvanced: true,
    choices: [
      { label: '1', value: '1' },
      { label: '2', value: '2' },
      { label: '3', value: '3' },
      { label: '4+', value: 'other' },
    ],
    noChoice: 'Any',
    testID: 'number-of-engines-pill-bar',
    criterion: (number) => number && chipTitles.generateEngineCountTitle(number),
    prompt: (number, { engine }) =>
      number
        ? prompt.parseNLPNumberOfEngines(number)
        : prompt.parseNLPEngine(String(engine ?? '')).numberOfEngines,
  },
  engineOneHours: {
    label: 'Engine Hours',
    section: 'engine',
    isAdvanced: true,
    chip: { id: 'nlp_engine_hours', order: 17, title: chipTitles.generateEngineHoursTitle },
    criterion: (hours) => hours && chipTitles.generateEngineHoursTitle(hours),
    request: mapEngineHours,
    prompt: prompt.parseNLPEngineHours,
  },
  hullShape: {
    label: 'Hull Type',
    section: 'hull_shape',
    isAdvanced: true,
    chip: { id: 'nlp_hull_shape', order: 8, title: chipTitles.generateHullShapeTitle },
    request: writeHull,
    prompt: String,
  },
  hullMaterial: {
    label: 'Hull',
    title: 'Hull Material',
    section: 'hull_material',
    isAdvanced: true,
    chip: { id: 'nlp_hull_material', order: 7, title: chipTitles.generateHullMaterialTitle },
    criterion: (slugs) =>
      slugs
        .split(/, ?/)
        .map((slug) => SEARCH_VALUES[slug] ?? '')
        .join(', '),
    request: writeHull,
    prompt: (labels) => formatHullOptions(hullDisplayToSlug(labels)),
  },
  draft: {
    label: 'Draft',
    section: 'draft',
    isAdvanced: true,
    chip: {
      id: 'nlp_draft',
      order: 18,
      title: (draft, { units }) => chipTitles.generateDraftTitle(draft, units.length),
    },
    criterion: (draft, text) => {
      // A number alone is the upper bound.
      const range = readUpTo(draft).replace(/^[^-]+$/, '-$&');
      return range && `Draft: ${formatRangeWithOperators(range, text('uom'), 'length')}`;
    },
    request: mapDraft,
    prompt: prompt.parseNLPDraft,
  },
  beam: {
    label: 'Beam',
    section: 'beam',
    isAdvanced: true,
    isRange: true,
    isBodyParam: true,
    slider: { max: BEAM_MAX_VALUE, numberSteps: BEAM_MAX_VALUE, isLength: true },
    chip: {
      id: 'beam',
      order: 19,
      title: (_range, { bodyParams, units }) =>
        chipTitles.generateBodyBeamTitle(bodyParams, units.length),
    },
  },
  passengerCapacity: {
    label: 'Passenger Capacity',
    section: 'passenger_capacity',
    isAdvanced: true,
    isRange: true,
    isBodyParam: true,
    slider: { max: PASSENGER_CAPACITY_MAX_VALUE, numberSteps: PASSENGER_CAPACITY_MAX_VALUE },
    chip: {
      id: 'passenger_capacity',
      order: 19,
      title: (_range, { bodyParams }) => chipTitles.generatePassengerCapacityTitle(bodyParams),
    },
  },
  cabins: {
    label: 'Cabins',
    section: 'cabins',
    isAdvanced: true,
    choices: [
      { label: '1', value: CABIN_FILTER_VALUES.ONE },
      { label: '2', value: CABIN_FILTER_VALUES.TWO },
      { label: '3', value: CABIN_FILTER_VALUES.THREE },
      { label: '4+', value: CABIN_FILTER_VALUES.FOUR_PLUS },
    ],
    noChoice: 'Any',
    chip: { id: 'nlp_cabins', order: 16, title: chipTitles.generateCabinsTitle },
    criterion: (cabins) => cabins && chipTitles.generateCabinsTitle(cabins),
    requestPath: 'accommodation.cabins',
    prompt: prompt.parseNLPCabins,
  },
  hullWarranty: {
    label: 'Warranty',
    title: 'Includes Warranty',
    section: 'warranty',
    isAdvanced: true,
    chip: { id: 'nlp_hull_warranty', order: 9, title: chipTitles.generateWarrantyTitle },
  },
  sellerType: {
    label: 'Seller Type',
    section: 'seller_type',
    isAdvanced: true,
    choices: [
      { label: 'Dealer', value: SELLER_TYPES.DEALER, trackingValue: 'dealer' },
      { label: 'Private Seller', value: SELLER_TYPES.PRIVATE, trackingValue: 'private seller' },
    ],
    noChoice: 'All',
    chip: {
      id: 'seller_type',
      isPermanent: true,
      order: 6,
      title: chipTitles.generateSellerTypeTitle,
    },
    criterion: capitalize,
    prompt: (label) => {
      const type = hullDisplayToSlug(label);
      return type === SELLER_TYPES.PRIVATE || type === SELLER_TYPES.DEALER
        ? type
        : SELLER_TYPES.ALL;
    },
  },
  // Only plain words, links and saved searches name a place.
  city: {
    label: 'City',
    section: 'location',
    hasNoDefault: true,
    chip: {
      id: 'nlp_city',
      order: 15,
      fields: ['city', 'state', 'country', 'zip'],
      // A zip code alone shows in the chip of the location.
      title: (city, { text, units }) =>
        text('zip') && !city ? undefined : chipTitles.generatePlaceTitle(text, units.distance),
    },
    prompt: String,
  },
} as const satisfies Record<string, Filter>;

/** What a search holds besides its filters. */
export const OTHER_FIELDS = {
  state: {
    label: 'State',
    hasNoDefault: true,
    prompt: (state, { subdivision, US_state }) => state || String(subdivision || US_state || ''),
  },
  country: { label: 'Country', hasNoDefault: true, prompt: String },
  // The user's position at the time when a search around them was saved.
  lat: { hasNoDefault: true },
  lon: { hasNoDefault: true },
  distance: {
    label: 'Distance',
    default: '200',
    request: (distance, units) => `${distance}${units.distance}`,
  },
  type: { label: 'Type' },
  class: { label: 'Class' },
  created: { label: 'Created' },
  coopType: { label: 'Coop Type' },
  listingType: { label: 'Listing Type' },
  make: { label: 'Make', request: escapeAmpersands },
  modifiedSince: { label: 'Modified Since' },
  nfs: { label: 'Not For Sale in the US' },
  sort: { label: 'Sort', default: 'recommended-desc' },
  page: { label: 'Page', default: 1 },
  useMultiFacetedFacets: { default: true },
  uom: {},
} as const satisfies Record<string, SearchFieldRow>;
