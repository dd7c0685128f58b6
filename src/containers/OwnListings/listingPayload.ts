import { serializeDescriptionForSave } from '@packages/description-html';
import type { ValidListing } from '@packages/seller';

import { capitalize } from '@/shared/lib/capitalize';

import { addressOf } from './photoUploads';

type Engine = NonNullable<ValidListing['engines']>[number];

const writeEngine = (
  { engineType, fuelType, engineMake, engineModel, totalHorsepower, engineHours }: Engine,
  index: number,
) => ({
  id: `engine-${index}-${Date.now()}`,
  engine: capitalize(engineType || 'other'),
  fuelType: capitalize(fuelType || 'other'),
  engineMake: engineMake ?? '',
  engineModel: engineModel ?? '',
  horsePower: totalHorsepower ?? '',
  engineHours: engineHours ?? '',
});

const positive = (value?: number | null) => (value && value > 0 ? value : undefined);
const writeHull = (material: string) =>
  material.toLowerCase() === 'pvc' ? 'PVC' : capitalize(material);

/** The body of an update. What is not in it stays as the server has it. */
export const transformFormDataToPayload = (values: ValidListing) => ({
  listing: {
    description: serializeDescriptionForSave(values.description),
    price: values.price,
    length: values.length,
    city: values.city,
    countrySubDivisionCode: values.state,
    postalCode: values.zip,
    countryCode: values.country,
    hullMaterial: writeHull(values.hullMaterial) || undefined,
    hin: values.hin || undefined,
    designer: values.designer || undefined,
    boatName: values.boatName || undefined,
    loa: positive(values.loa),
    beam: positive(values.beam),
    clearance: positive(values.bridgeClearance),
    fuelTank: positive(values.fuelCapacity),
    holding: positive(values.holdingTankCapacity),
    water: positive(values.freshWaterTank),
    cruisingSpeed: positive(values.cruisingSpeed),
    maxSpeed: positive(values.maxSpeed),
    accommodations: values.accommodations,
    mechanicalEquipment: values.mechanicalEquipment,
    galleyEquipment: values.galleyEquipment,
    deckHullEquipment: values.deckHullEquipment,
    navigationSystems: values.navigationSystems,
    additionalEquipment: values.additionalEquipment,
    engines: values.engines?.length ? values.engines.map(writeEngine) : undefined,
    photos: values.images.length > 0 ? values.images.map(addressOf) : undefined,
    video: values.youtubeUrl || undefined,
  },
});
