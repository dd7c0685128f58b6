/*
 * Flattens the nested listing from the server into the values the edit form works on. Small
 * readers settle the uncertain parts: readText makes texts of numbers, measure and sumTanks return
 * a value with its unit, and describe picks a text by title and language. What is missing becomes
 * undefined, an empty text or null depending on the field, and the payload built from the form
 * relies on that difference. Nulls should be gone from the listing beforehand, as the defaults
 * cover only undefined.
 */
import type { EditListingEngine, EditListingFormValues } from '@packages/seller';

import type {
  Amount,
  ListingDetailsResponse,
  OwnEngine,
  OwnPhoto,
  OwnVideo,
  UserListing,
} from '@/queries/ownListings';
import { formatBoatProductName } from '@/utils/boats/texts';
import { readZip } from '@/utils/contactDetails';
import { isPhoto } from '@/utils/images';
import { getBoatTypeDisplayName, getClassDisplayName } from '@/utils/search/typeClass';

import { formatExpiry, readAmount } from './useUserListings';

type Boat = NonNullable<UserListing['boat']>;
type Tanks = NonNullable<NonNullable<Boat['specifications']>['tanks']>;

/** Undefined where there is none, which a 0 also stands for. */
const measure = (record?: { value: Amount; unit: string }) =>
  [readAmount(record?.value) || undefined, record?.unit] as const;

/**
 * Adds up the tanks of one kind and takes the unit of the first without converting the others. No
 * tanks, or a total of 0, gives undefined.
 */
const sumTanks = (tanks: Tanks[keyof Tanks] = []) => {
  // A tank without a readable capacity becomes an empty list, which flatMap drops, so it does not
  // turn the sum into NaN.
  const values = tanks.flatMap(({ capacity }) => readAmount(capacity?.value) ?? []);
  // Rounded: 10.1 + 20.2 is 30.299999999999997 in floating point.
  const sum = Number(values.reduce((one, other) => one + other, 0).toPrecision(12));
  return [sum || undefined, tanks[0]?.capacity?.unit] as const;
};

/**
 * Finds the text with this title, in English if there is one, else the first in any language. The
 * title has to match exactly.
 */
const describe = ({ mainDescriptions = [] }: Boat, title: string): string | undefined => {
  const titled = mainDescriptions.filter((one) => one.title === title);
  return (titled.find(({ language }) => language === 'en') ?? titled[0])?.description;
};

/** The backend may send a text that consists of digits as a number. */
const readText = (text?: string) => String(text ?? '');

/**
 * Horsepower and hours keep a 0, unlike the boat's measurements. isStored marks the engine as
 * known to the server, so that writing the payload keeps it even after its fields were emptied.
 * The satisfies clause demands an entry for each engine field.
 */
const readEngine = ({ make, model, configuration, fuelType, power, hours }: OwnEngine) =>
  ({
    engineType: readText(configuration),
    fuelType: readText(fuelType),
    engineMake: readText(make),
    engineModel: readText(model),
    totalHorsepower: readAmount(power?.value),
    powerUnit: power?.unit,
    engineHours: readAmount(hours),
    isStored: true,
  }) satisfies Record<keyof EditListingEngine, unknown>;

/**
 * A named type guard, so that the filter below narrows the mixed media to photos and their fields
 * can be read.
 */
const isOwnPhoto = (medium: OwnPhoto | OwnVideo): medium is OwnPhoto => isPhoto(medium);

/** A listing as its owner edits it. */
export const toFormValues = ({
  listing,
  package: bought,
}: ListingDetailsResponse): EditListingFormValues => {
  const { boat = {}, price, location, date, media = [], description } = listing;
  // The nested defaults let a listing without a boat, or a boat without specifications, pass
  // through; the ?. chains below take care of the rest.
  const { specifications: { dimensions, tanks, engines = [] } = {}, performance } = boat;
  // A stored 0 comes out as undefined, so an untouched form does not send it back as if the owner
  // had entered it.
  const [loa, loaUnit] = measure(dimensions?.length?.overall);
  const [bridgeClearance, bridgeClearanceUnit] = measure(dimensions?.maxBridgeClearance);
  const [beam, beamUnit] = measure(dimensions?.beam);
  const [maxSpeed, maxSpeedUnit] = measure(performance?.maxHullSpeed);
  const [cruisingSpeed, cruisingSpeedUnit] = measure(performance?.cruisingSpeed);
  const [fuelCapacity, fuelCapacityUnit] = sumTanks(tanks?.fuel);
  const [holdingTankCapacity, holdingTankCapacityUnit] = sumTanks(tanks?.holding);
  const [freshWaterTank, freshWaterTankUnit] = sumTanks(tanks?.freshWater);
  // Price and length are null when missing, and required texts are empty. Optional texts such as
  // hin turn from empty into undefined, so they stay out of the payload until the owner edits
  // them; emptied in the form, they are sent as ''. The photo index counts photos only, which
  // makes the first photo the cover even if a video precedes it.
  return {
    title: formatBoatProductName(boat),
    category: getClassDisplayName(boat.class),
    type: getBoatTypeDisplayName(boat.boatType),
    packageName: readText(bought?.localName),
    activeUntil: formatExpiry(date?.expiry) ?? '',

    price: readAmount(price?.amount) ?? null,
    priceCurrency: readText(price?.currency),
    length: readAmount(dimensions?.length?.nominal?.value) ?? null,
    lengthUnit: dimensions?.length?.nominal?.unit,
    hullMaterial: readText(boat.hull?.material),
    country: readText(location?.countryCode),
    city: readText(location?.city),
    state: readText(location?.countrySubDivisionCode),
    zip: readZip(location?.postalCode),
    description: readText(description),

    images: media.filter(isOwnPhoto).map(({ externalUrl, original, width, height }, index) => ({
      // Newer details may bring the photos in another order.
      id: `${externalUrl}-${index}`,
      uri: externalUrl ?? '',
      originalUri: original?.url || externalUrl,
      width: readAmount(width),
      height: readAmount(height),
      isCover: index === 0,
    })),
    youtubeUrl:
      media.find((medium): medium is OwnVideo => medium.mediaType === 'external')?.url || undefined,

    hin: readText(boat.hin) || undefined,
    boatName: readText(boat.name) || undefined,
    designer: readText(boat.designerName) || undefined,
    maxSpeed,
    maxSpeedUnit,
    cruisingSpeed,
    cruisingSpeedUnit,
    fuelCapacity,
    fuelCapacityUnit,
    holdingTankCapacity,
    holdingTankCapacityUnit,
    freshWaterTank,
    freshWaterTankUnit,
    loa,
    loaUnit,
    beam,
    beamUnit,
    bridgeClearance,
    bridgeClearanceUnit,

    accommodations: describe(boat, 'Accommodations'),
    mechanicalEquipment: describe(boat, 'Mechanical Equipment'),
    galleyEquipment: describe(boat, 'Galley Equipment'),
    deckHullEquipment: describe(boat, 'Deck and Hull Equipment'),
    navigationSystems: describe(boat, 'Navigation Systems'),
    additionalEquipment: describe(boat, 'Additional Equipment'),

    engines: engines.map(readEngine),
  };
};
