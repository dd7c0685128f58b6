/*
 * Flattens a listing as the API sends it into the smaller record that the detail views read.
 * Nested values such as the first image, the location and the monthly rate move to the top level,
 * and owner and sales representative are cut down to named fields. A field that a view newly needs
 * must therefore be added here first.
 */
import type { BoatDetailsApiRecord, BoatOwner, BoatSalesRep } from '../boatListing/types';
import { getLocation } from '../formatters';

/**
 * Null is caught as well as undefined, so that neither becomes the text "null" or "undefined"; 0
 * does become "0".
 */
const textOf = (value: number | string | undefined) =>
  value === undefined || value === null ? undefined : String(value);

/**
 * Picking by name keeps everything else the API sends about an owner out of the result.
 */
const pickOwner = (owner: BoatOwner): BoatOwner => ({
  name: owner.name,
  phoneNumbers: owner.phoneNumbers,
  location: owner.location,
  logos: owner.logos,
  verifiedCustomer: owner.verifiedCustomer,
  listingsStats: owner.listingsStats,
  badges: owner.badges,
});

const pickSalesRep = (person: BoatSalesRep): BoatSalesRep => ({
  firstName: person.firstName,
  lastName: person.lastName,
  salesMessage: person.salesMessage,
  phoneNumbers: person.phoneNumbers,
  biography: person.biography,
  verifiedSalesRepBadge: person.verifiedSalesRepBadge,
  salesRepImage: person.salesRepImage,
});

/** What the header, the rows, the payment badge and the contact form read of a listing. */
export function normalizeBoatDetails(boat: BoatDetailsApiRecord) {
  // With a nominal of 28 and the unit "ft" the length reads "28 ft"; without a nominal it is
  // empty, whatever the unit.
  const { nominal, unit = '' } = boat.lengths ?? {};
  return {
    id: boat.id,
    make: boat.make,
    model: boat.model,
    year: boat.year,
    class: boat.class,
    length: nominal == null ? '' : `${nominal} ${unit}`,
    img: boat.media?.[0]?.uri ?? '',
    location: getLocation(boat.location?.address),
    broker: boat.ownerName,
    price: boat.price ? String(boat.price) : boat.price,
    leadValidation: boat.leadValidation,
    monthlyPayment: textOf(boat.monthlyRate?.price),
    monthlyPaymentConditions: boat.monthlyRate?.conditions,
    attributes: boat.attributes,
    owner: boat.owner && pickOwner(boat.owner),
    salesRep: boat.salesRep && pickSalesRep(boat.salesRep),
  };
}

/**
 * Derived from the function, so a changed field there reaches the users of this type without a
 * second edit.
 */
export type NormalizedBoatDetails = ReturnType<typeof normalizeBoatDetails>;
