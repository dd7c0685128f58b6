import type {
  EditableListing,
  EditListingEngine,
  EditListingFormValues,
  ValidListing,
} from '@packages/seller';

import { capitalize } from '@/lib/capitalize';

import { addressOf } from './photoUploads';

/** For each form field: its name on the server and, optionally, a function that converts it. */
type Rows<Values> = {
  [Name in keyof Values]-?: readonly [
    string,
    ((value: Values[Name], former?: Values[Name] | null) => unknown)?,
  ];
};

type Former<Values> = { [Name in keyof Values]?: Values[Name] | null };

const writeRows = <Values extends object>(
  rows: Rows<Values>,
  values: Values,
  former: Former<Values> = {},
) =>
  Object.fromEntries(
    (Object.keys(rows) as (keyof Values)[]).map((name) => {
      const [serverName, write] = rows[name];
      return [serverName, write ? write(values[name], former[name]) : values[name]];
    }),
  );

const orOther = (value?: string) => capitalize(value || 'other');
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

/** An empty value is sent only if it clears a previous value. */
const emptyIfEmptied = <Value extends string | number | null | undefined>(
  value: Value,
  former?: Value | null,
) => (value || orEmpty(value) !== orEmpty(former) ? orEmpty(value) : undefined);

const unlessNegative = (value?: number | null, former?: number | null) =>
  value && value < 0 ? undefined : emptyIfEmptied(value, former);

const isFilled = (engine: EditListingEngine) =>
  (Object.keys(ENGINE) as (keyof typeof ENGINE)[]).some((name) => orEmpty(engine[name]) !== '');
const writeEngines: NonNullable<Rows<EditableListing>['engines'][1]> = (engines = [], former) => {
  const kept = engines.filter((engine) => engine.isStored || isFilled(engine));
  return kept.length > 0 || former?.length ? kept.map(writeEngine) : undefined;
};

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
  hin: ['hin', emptyIfEmptied],
  designer: ['designer', emptyIfEmptied],
  boatName: ['boatName', emptyIfEmptied],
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
  youtubeUrl: ['video', emptyIfEmptied],
};

/** The body of an update. What is not in it stays as the server has it, which is in `former`. */
export const transformFormDataToPayload = (
  values: ValidListing,
  former: Partial<EditListingFormValues>,
) => ({ listing: writeRows(LISTING, values, former) });
