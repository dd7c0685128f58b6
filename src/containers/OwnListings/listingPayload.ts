/*
 * Turns the edited form into the body of a listing update by way of two tables, one for the
 * listing and one for an engine. A row gives a field's server name and, where needed, a converter;
 * writeRows walks the rows, so a value without a row is not sent. An undefined result means "leave
 * it alone", because JSON drops it, whereas an empty text or an empty list does go out.
 */
import type { EditableListing, EditListingEngine, ValidListing } from '@packages/seller';

import { capitalize } from '@/lib/capitalize';

import { addressOf } from './photoUploads';

/** For each form field: its name on the server and, optionally, a function that converts it. */
type Rows<Values> = {
  /**
   * The -? makes a row compulsory even for an optional field, so a new form field does not compile
   * until it is listed.
   */
  [Name in keyof Values]-?: readonly [string, ((value: Values[Name]) => unknown)?];
};

const writeRows = <Values extends object>(rows: Rows<Values>, values: Values) =>
  Object.fromEntries(
    (Object.keys(rows) as (keyof Values)[]).map((name) => {
      // The converter also runs for an undefined value, so one for an optional field has to accept
      // that.
      const [serverName, write] = rows[name];
      return [serverName, write ? write(values[name]) : values[name]];
    }),
  );

const orOther = (value?: string) => capitalize(value || 'other');
/**
 * Only null and undefined become empty: 0 horsepower stays 0.
 */
const orEmpty = (value?: string | number | null) => value ?? '';

const ENGINE: Rows<Omit<EditListingEngine, 'powerUnit' | 'isStored'>> = {
  engineType: ['engine', orOther],
  fuelType: ['fuelType', orOther],
  engineMake: ['engineMake', orEmpty],
  engineModel: ['engineModel', orEmpty],
  totalHorsepower: ['horsePower', orEmpty],
  engineHours: ['engineHours', orEmpty],
};

const writeEngine = (engine: EditListingEngine, index: number) => ({
  id: `engine-${index}-${Date.now()}`,
  ...writeRows(ENGINE, engine),
});

/** A number that was cleared is sent as empty, one that was never there not at all. */
const unlessNegative = (value?: number | null) => {
  // A 0 is kept and goes out as 0, while -5 becomes undefined and is left out.
  if (value === null) return '';
  return value && value < 0 ? undefined : value;
};

const isFilled = (engine: EditListingEngine) =>
  (Object.keys(ENGINE) as (keyof typeof ENGINE)[]).some((name) => orEmpty(engine[name]) !== '');
/**
 * The length is checked before blank engines are dropped: [] gives undefined and is not sent, but
 * [{}] gives [] and is. An engine marked isStored stays even when its fields were emptied.
 */
const writeEngines: NonNullable<Rows<EditableListing>['engines'][1]> = (engines = []) =>
  engines.length > 0
    ? engines.filter((engine) => engine.isStored || isFilled(engine)).map(writeEngine)
    : undefined;

/**
 * Without the special case, pvc would be sent as Pvc.
 */
const writeHull = (material: string) =>
  material.toLowerCase() === 'pvc' ? 'PVC' : capitalize(material);

const LISTING: Rows<EditableListing> = {
  description: ['description'],
  price: ['price'],
  length: ['length'],
  city: ['city'],
  state: ['countrySubDivisionCode'],
  zip: ['postalCode'],
  country: ['countryCode'],
  hullMaterial: ['hullMaterial', writeHull],
  hin: ['hin'],
  designer: ['designer'],
  boatName: ['boatName'],
  loa: ['loa', unlessNegative],
  beam: ['beam', unlessNegative],
  bridgeClearance: ['clearance', unlessNegative],
  fuelCapacity: ['fuelTank', unlessNegative],
  holdingTankCapacity: ['holding', unlessNegative],
  freshWaterTank: ['water', unlessNegative],
  cruisingSpeed: ['cruisingSpeed', unlessNegative],
  maxSpeed: ['maxSpeed', unlessNegative],
  accommodations: ['accommodations'],
  mechanicalEquipment: ['mechanicalEquipment'],
  galleyEquipment: ['galleyEquipment'],
  deckHullEquipment: ['deckHullEquipment'],
  navigationSystems: ['navigationSystems'],
  additionalEquipment: ['additionalEquipment'],
  engines: ['engines', writeEngines],
  images: ['photos', (images) => (images.length > 0 ? images.map(addressOf) : undefined)],
  youtubeUrl: ['video'],
};

/** The body of an update. What is not in it stays as the server has it. */
export const transformFormDataToPayload = (values: ValidListing) => ({
  listing: writeRows(LISTING, values),
});
