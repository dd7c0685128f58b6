import type { EditableListing, EditListingEngine, ValidListing } from '@packages/seller';

import { capitalize } from '@/shared/lib/capitalize';

import { addressOf } from './photoUploads';

/** What the server calls each value, and how it takes it if not as it is. */
type Rows<Values> = {
  [Name in keyof Values]-?: readonly [string, ((value: Values[Name]) => unknown)?];
};

const writeRows = <Values extends object>(rows: Rows<Values>, values: Values) =>
  Object.fromEntries(
    (Object.keys(rows) as (keyof Values)[]).map((name) => {
      const [serverName, write] = rows[name];
      return [serverName, write ? write(values[name]) : values[name]];
    }),
  );

const orOther = (value?: string) => capitalize(value || 'other');
const orEmpty = (value?: string | number | null) => value ?? '';

const ENGINE: Rows<Omit<EditListingEngine, 'powerUnit'>> = {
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

const filled = (value?: string) => value || undefined;
const positive = (value?: number | null) => (value && value > 0 ? value : undefined);
const writeHull = (material: string) =>
  material.toLowerCase() === 'pvc' ? 'PVC' : filled(capitalize(material));

const LISTING: Rows<EditableListing> = {
  description: ['description'],
  price: ['price'],
  length: ['length'],
  city: ['city'],
  state: ['countrySubDivisionCode'],
  zip: ['postalCode'],
  country: ['countryCode'],
  hullMaterial: ['hullMaterial', writeHull],
  hin: ['hin', filled],
  designer: ['designer', filled],
  boatName: ['boatName', filled],
  loa: ['loa', positive],
  beam: ['beam', positive],
  bridgeClearance: ['clearance', positive],
  fuelCapacity: ['fuelTank', positive],
  holdingTankCapacity: ['holding', positive],
  freshWaterTank: ['water', positive],
  cruisingSpeed: ['cruisingSpeed', positive],
  maxSpeed: ['maxSpeed', positive],
  accommodations: ['accommodations'],
  mechanicalEquipment: ['mechanicalEquipment'],
  galleyEquipment: ['galleyEquipment'],
  deckHullEquipment: ['deckHullEquipment'],
  navigationSystems: ['navigationSystems'],
  additionalEquipment: ['additionalEquipment'],
  engines: ['engines', (engines) => (engines?.length ? engines.map(writeEngine) : undefined)],
  images: ['photos', (images) => (images.length > 0 ? images.map(addressOf) : undefined)],
  youtubeUrl: ['video', filled],
};

/** The body of an update. What is not in it stays as the server has it. */
export const transformFormDataToPayload = (values: ValidListing) => ({
  listing: writeRows(LISTING, values),
});
