/*
 * Describes the form's simple fields as data: for each one its form name, title, placeholder and
 * the kind of input it needs. The row types tie every name to a form value of the right type, so a
 * number row cannot point at a text field. `FormField` turns a row into an input, choosing by the
 * presence of `unit` first and by `kind` after that. Adding a field here therefore also needs a
 * matching entry in the schema.
 */
import type { SelectOption } from '../inputs/SelectInput';
import { countryOptions, hullMaterialOptions, stateOptions } from './options';
import type { EditListingFormValues } from './schema';

/**
 * Maps each field name to itself when its value type fits `Value` and to `never` otherwise;
 * indexing by all names then leaves a union of the fitting ones. For numbers, `price` stays and
 * `images` drops out.
 */
type FieldsOf<Value> = {
  [Name in keyof EditListingFormValues]: EditListingFormValues[Name] extends Value ? Name : never;
}[keyof EditListingFormValues];

/**
 * Null and undefined belong here because the whole value type must fit: with plain `number`, a
 * clearable field such as `maxSpeed` would be left out.
 */
export type NumberFieldName = FieldsOf<number | null | undefined>;
export type TextFieldName = FieldsOf<string | undefined>;

interface Row {
  title: string;
  placeholder: string;
}
interface NumberRow extends Row {
  /**
   * A `price` is shown with its thousands grouped and reads points and commas by the price rules;
   * a `number` is shown ungrouped.
   */
  kind: 'number' | 'price';
  name: NumberFieldName;
  /** The form field with the listing's own unit; `unit` is the fallback when it is empty. */
  unitField: TextFieldName;
  /**
   * Its presence is what marks a row as a number row, so no other row type may have a property of
   * this name.
   */
  unit: string;
}
interface TextRow extends Row {
  /**
   * Without a kind the row is a plain one-line text. `digits` only asks for the numeric keyboard:
   * the value stays text, so a zip like "12345-6789" or one with a leading zero survives.
   */
  kind?: 'digits' | 'long';
  name: TextFieldName;
}
interface SelectRow extends Row {
  kind: 'select';
  name: TextFieldName;
  /**
   * The `value` of an option must be what the form field stores, as `US` is for the country.
   */
  options: readonly SelectOption[];
}
export type FieldRow = NumberRow | TextRow | SelectRow;

/**
 * `satisfies` checks every row yet keeps the exact keys and literal names, so one row can be taken
 * by key, as in `LISTING_FIELDS.price`.
 */
export const LISTING_FIELDS = {
  price: {
    kind: 'price',
    name: 'price',
    title: 'Price',
    placeholder: 'Enter price',
    unitField: 'priceCurrency',
    unit: '$',
  },
  length: {
    kind: 'number',
    name: 'length',
    title: 'Length',
    placeholder: 'Enter length',
    unitField: 'lengthUnit',
    unit: 'ft',
  },
  hullMaterial: {
    kind: 'select',
    name: 'hullMaterial',
    title: 'Hull Material',
    placeholder: 'Select hull material',
    options: hullMaterialOptions,
  },
  country: {
    kind: 'select',
    name: 'country',
    title: 'Country',
    placeholder: 'Select country',
    options: countryOptions,
  },
  city: { name: 'city', title: 'City', placeholder: 'Enter city' },
  state: {
    kind: 'select',
    name: 'state',
    title: 'State',
    placeholder: 'Select state',
    options: stateOptions,
  },
  zip: { kind: 'digits', name: 'zip', title: 'Zip', placeholder: 'Enter zip code' },
} as const satisfies Record<string, FieldRow>;

/**
 * Every measure names its own unit field, so `maxSpeed` can read in the listing's unit while
 * `cruisingSpeed`, with an empty one, falls back to "mph". The schema requires none of these
 * fields.
 */
export const DETAIL_FIELDS: readonly FieldRow[] = [
  { name: 'hin', title: 'HIN', placeholder: 'Enter HIN' },
  {
    kind: 'number',
    name: 'maxSpeed',
    title: 'Max Speed',
    placeholder: 'Enter Max Speed',
    unitField: 'maxSpeedUnit',
    unit: 'mph',
  },
  {
    kind: 'number',
    name: 'cruisingSpeed',
    title: 'Cruising Speed',
    placeholder: 'Enter Cruising Speed',
    unitField: 'cruisingSpeedUnit',
    unit: 'mph',
  },
  {
    kind: 'number',
    name: 'fuelCapacity',
    title: 'Fuel Capacity',
    placeholder: 'Enter Fuel Capacity',
    unitField: 'fuelCapacityUnit',
    unit: 'gal',
  },
  {
    kind: 'number',
    name: 'holdingTankCapacity',
    title: 'Holding Tank Capacity',
    placeholder: 'Enter Holding Cap',
    unitField: 'holdingTankCapacityUnit',
    unit: 'gal',
  },
  {
    kind: 'number',
    name: 'freshWaterTank',
    title: 'Fresh Water Tank',
    placeholder: 'Enter Freshwater Cap',
    unitField: 'freshWaterTankUnit',
    unit: 'gal',
  },
  {
    kind: 'number',
    name: 'loa',
    title: 'LOA (Length Overall)',
    placeholder: 'Enter Length',
    unitField: 'loaUnit',
    unit: 'ft',
  },
  {
    kind: 'number',
    name: 'beam',
    title: 'Beam',
    placeholder: 'Enter Beam Length',
    unitField: 'beamUnit',
    unit: 'ft',
  },
  {
    kind: 'number',
    name: 'bridgeClearance',
    title: 'Bridge Clearance',
    placeholder: 'Enter Bridge Clearance',
    unitField: 'bridgeClearanceUnit',
    unit: 'ft',
  },
  { name: 'boatName', title: 'Boat Name', placeholder: 'Enter Boat Name' },
  { name: 'designer', title: 'Designer', placeholder: 'Enter Designer' },
];

/**
 * All of these are `long`: a multiline box with the limit as help text. The schema holds each of
 * them to the same limit, and its messages repeat these titles, so a renamed title needs changing
 * there too.
 */
export const EQUIPMENT_FIELDS: readonly FieldRow[] = [
  {
    kind: 'long',
    name: 'accommodations',
    title: 'Accommodations',
    placeholder: 'Enter Accommodations Description',
  },
  {
    kind: 'long',
    name: 'mechanicalEquipment',
    title: 'Mechanical Equipment',
    placeholder: 'Enter Mechanical Equipment Description',
  },
  {
    kind: 'long',
    name: 'galleyEquipment',
    title: 'Galley Equipment',
    placeholder: 'Enter Galley Equipment Description',
  },
  {
    kind: 'long',
    name: 'deckHullEquipment',
    title: 'Deck & Hull Equipment',
    placeholder: 'Enter Deck Hull Equipment Description',
  },
  {
    kind: 'long',
    name: 'navigationSystems',
    title: 'Navigation Systems',
    placeholder: 'Enter Navigation Systems Description',
  },
  {
    kind: 'long',
    name: 'additionalEquipment',
    title: 'Additional Equipment',
    placeholder: 'Enter Additional Equipment Description',
  },
];
