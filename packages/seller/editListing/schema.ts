/*
 * Defines what a listing must satisfy to be saved, and derives the form's types from those same
 * rules. Small builders give each required field one message for both a missing and a blank or
 * out-of-range value where that fits, and the fields are grouped into those only shown and those
 * an owner may change. Both groups form one schema, so display fields travel with the edited ones.
 * `rulesFor` then replaces the video rule for the listing at hand.
 */
import { z } from 'zod';

import { getDescriptionPlainTextLength } from '@packages/description-html';

/** Applies to the description and to each text on features and equipment. */
export const descriptionCharacterLimit = 6000;

/**
 * The locale is fixed, so the limit reads "6,000" whatever the device's language.
 */
export const formatCharacterMetric = (count: number): string => count.toLocaleString('en-US');

const LIMIT_TEXT = formatCharacterMetric(descriptionCharacterLimit);
const tooLong = (name: string) => `${name} cannot exceed ${LIMIT_TEXT} characters`;

/**
 * At least one id character must follow, so a bare `watch?v=` fails. The end is left open, which
 * lets `&t=5` pass, but `v` has to be the first parameter.
 */
const VIDEO_LINK =
  /^https?:\/\/((www\.)?(m\.)?youtube\.com\/watch\?v=|youtu\.be\/|(www\.)?youtube\.com\/embed\/)[\w-]+/i;
const VIDEO_LINK_MESSAGE =
  "This YouTube link isn't valid. Try a format like: https://youtu.be/abc123";

const text = z.string().optional();
/**
 * Null has to pass, since that is what a cleared number box reports.
 */
const number = z.number().nullish();
/**
 * The first message answers a missing value, the pattern one made of blanks. The text is tested
 * but not trimmed.
 */
const requiredText = (name: string) =>
  z.string({ error: `${name} is required` }).regex(/\S/, `${name} is required`);
/**
 * Null and undefined give "is required", while 0 passes and -1 gets the second message.
 */
const requiredNumber = (name: string) =>
  z.number({ error: `${name} is required` }).min(0, `${name} must be greater than or equal to 0`);
const equipment = (name: string) =>
  z.string().max(descriptionCharacterLimit, tooLong(name)).optional();

/**
 * Blanks and hyphens are dropped before counting: "12345-6789" has 10 digits and passes, "123 45"
 * has 5, and "12" is too short.
 */
const zip = requiredText('Zip code')
  .regex(/^[\d\s-]*$/, 'Zip code must contain only numbers, spaces, and hyphens')
  .refine((entered) => /^.{3,10}$/.test(entered.replace(/[\s-]/g, '')), {
    error: 'Zip code must be between 3 and 10 digits',
  });

/**
 * A link equal to the stored one passes untested, so an old link does not block saving other
 * fields. Blanks around a link are ignored for the test but stay in the value.
 */
const video = (stored?: string) =>
  z
    .string()
    .refine((link) => link === stored || !link.trim() || VIDEO_LINK.test(link.trim()), {
      error: VIDEO_LINK_MESSAGE,
    })
    .optional();

/**
 * The crop may be absent, but when present it needs all four of its numbers.
 */
const image = z.object({
  id: z.string(),
  uri: z.string(),
  originalUri: text,
  isCover: z.boolean().optional(),
  cropMetadata: z
    .object({
      x: z.number(),
      y: z.number(),
      width: z.number(),
      height: z.number(),
      aspectRatio: text,
    })
    .optional(),
  width: number,
  height: number,
  format: z.string().nullish(),
});

/**
 * Every field is optional, so an engine just added as `{}` can be saved. `powerUnit` and
 * `isStored` must be listed although no input edits them: zod strips unknown keys from the result.
 */
const engine = z.object({
  engineType: text,
  fuelType: text,
  engineMake: text,
  engineModel: text,
  totalHorsepower: number,
  powerUnit: text,
  engineHours: number,
  /** It came with the listing, and was not added in the form. */
  isStored: z.boolean().optional(),
});

/** What the form only shows. */
const shown = {
  title: text,
  type: text,
  category: text,
  packageName: text,
  activeUntil: text,
  priceCurrency: text,
  lengthUnit: text,
  maxSpeedUnit: text,
  cruisingSpeedUnit: text,
  fuelCapacityUnit: text,
  holdingTankCapacityUnit: text,
  freshWaterTankUnit: text,
  loaUnit: text,
  beamUnit: text,
  bridgeClearanceUnit: text,
};

/** What an owner may change. */
const editable = {
  price: requiredNumber('Price'),
  length: requiredNumber('Length'),
  hullMaterial: requiredText('Hull material'),
  country: requiredText('Country'),
  city: requiredText('City'),
  state: requiredText('State'),
  zip,
  description: requiredText('Description').refine(
    (html) => getDescriptionPlainTextLength(html) <= descriptionCharacterLimit,
    { error: tooLong('Description') },
  ),

  images: z.array(image).min(1, 'At least one image is required'),
  youtubeUrl: video(),

  hin: text,
  maxSpeed: number,
  cruisingSpeed: number,
  fuelCapacity: number,
  holdingTankCapacity: number,
  freshWaterTank: number,
  loa: number,
  beam: number,
  bridgeClearance: number,
  boatName: text,
  designer: text,

  accommodations: equipment('Accommodations'),
  mechanicalEquipment: equipment('Mechanical Equipment'),
  galleyEquipment: equipment('Galley Equipment'),
  deckHullEquipment: equipment('Deck & Hull Equipment'),
  navigationSystems: equipment('Navigation Systems'),
  additionalEquipment: equipment('Additional Equipment'),

  engines: z.array(engine).optional(),
};

/**
 * Its own video rule knows no stored link, so a listing with an older one needs `rulesFor`.
 */
export const editListingSchema = z.object({ ...shown, ...editable });

/** The rules for a listing whose stored video may stay, wherever it lies. */
export const rulesFor = ({ youtubeUrl }: EditListingFormValues) =>
  editListingSchema.extend({ youtubeUrl: video(youtubeUrl) });

/** Whether the field must be filled in before the listing can be saved. */
export const isRequired = (name: keyof ValidListing): boolean =>
  !editListingSchema.shape[name].safeParse(undefined).success;

/** The values that pass. */
export type ValidListing = z.infer<typeof editListingSchema>;
export type EditListingImage = z.infer<typeof image>;
export type EditListingEngine = z.infer<typeof engine>;

/**
 * Leaves out what is only shown, such as `title` and the unit fields.
 */
export type EditableListing = Pick<ValidListing, keyof typeof editable>;

/** The values while they are edited: every field is named, and a number that was cleared is null. */
export type EditListingFormValues = {
  /**
   * `Required` affects only the keys; the value type is still taken from `ValidListing`. So
   * `boatName` must be present but may be undefined, and `price` becomes `number | null`, because
   * `number` fits its type.
   */
  [Name in keyof Required<ValidListing>]: number extends ValidListing[Name]
    ? ValidListing[Name] | null
    : ValidListing[Name];
};
