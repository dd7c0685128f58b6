/*
 * Copies the flat fields of the seller's form into the nested listing, changing it in place.
 * `applyChanges` pairs field names with setters, measures or tank lists and loops over the pairs,
 * so another field of a known kind takes one more row. The presence of a key decides: a field sent
 * empty clears the value. Engines are replaced as a whole list, and `mediaOf` puts the media
 * together anew.
 */
import { type JsonRecord, asList, asNumber, asRecord, asText } from '../http/values.ts';
import { type Measure, type OwnListing, type Tank, imageOf } from './ownListing.ts';

/**
 * Form field to section title. `describe` finds a stored section by its title, so a changed title
 * would add a second section beside the old one.
 */
const MAIN_DESCRIPTIONS = {
  accommodations: 'Accommodations',
  mechanicalEquipment: 'Mechanical Equipment',
  galleyEquipment: 'Galley Equipment',
  deckHullEquipment: 'Deck and Hull Equipment',
  navigationSystems: 'Navigation Systems',
  additionalEquipment: 'Additional Equipment',
};

/** Writes what the seller's form sent into the listing. A missing field leaves the stored value. */
export function applyChanges(listing: OwnListing, sent: JsonRecord) {
  const { boat, location, price } = listing;
  const { dimensions, tanks } = boat.specifications;

  const texts: [string, (text: string) => void][] = [
    ['description', (text) => (listing.description = text)],
    ['city', (text) => (location.city = text)],
    ['countrySubDivisionCode', (text) => (location.countrySubDivisionCode = text)],
    ['postalCode', (text) => (location.postalCode = text)],
    ['countryCode', (text) => (location.countryCode = text)],
    ['hullMaterial', (text) => (boat.hull.material = text)],
    ['hin', (text) => (boat.hin = text)],
    ['designer', (text) => (boat.designerName = text)],
    ['boatName', (text) => (boat.name = text)],
  ];
  // These are the listing's own objects, not copies: setting `value` reaches the listing and
  // leaves the unit alone.
  const measures: [string, Measure][] = [
    ['length', dimensions.length.nominal],
    ['loa', dimensions.length.overall],
    ['beam', dimensions.beam],
    ['clearance', dimensions.maxBridgeClearance],
    ['cruisingSpeed', boat.performance.cruisingSpeed],
    ['maxSpeed', boat.performance.maxHullSpeed],
  ];
  const capacities: [string, Tank[]][] = [
    ['fuelTank', tanks.fuel],
    ['holding', tanks.holding],
    ['water', tanks.freshWater],
  ];

  for (const [field, store] of texts) if (field in sent) store(asText(sent[field]));
  // A price of 0 is kept, and "99000" becomes a number; an empty or unreadable one becomes null.
  if ('price' in sent) price.amount = asNumber(sent.price) ?? null;
  for (const [field, measure] of measures) {
    if (field in sent) measure.value = asNumber(sent[field]) ?? null;
  }
  // The unit is read before the list is emptied, with gallons for a list that had no tank.
  // `splice` is needed because `kept` refers to the listing's own array. However many tanks there
  // were, one remains: `water: 30` on an empty list gives one of 30 gal.
  for (const [field, kept] of capacities) {
    const unit = kept[0]?.capacity.unit ?? 'gal';
    const value = asNumber(sent[field]) ?? null;
    if (field in sent) kept.splice(0, kept.length, { capacity: { value, unit } });
  }
  for (const [field, title] of Object.entries(MAIN_DESCRIPTIONS)) {
    if (field in sent) describe(listing, title, asText(sent[field]));
  }
  // An engine that is not sent again is gone, and an empty list removes them all.
  if ('engines' in sent) boat.specifications.engines = asList(sent.engines).map(engineOf);
  if ('photos' in sent || 'video' in sent) listing.media = mediaOf(listing, sent);
}

/**
 * An empty text empties the section but does not remove it.
 */
function describe({ boat }: OwnListing, title: string, description: string) {
  const known = boat.mainDescriptions.find((one) => one.title === title);
  if (known) known.description = description;
  else boat.mainDescriptions.push({ title, language: 'en', description });
}

/**
 * `engine.engine` holds the configuration, lowercased like the fuel: "Outboard" becomes
 * "outboard". Zero hours stay 0, while an empty horsepower becomes null.
 */
function engineOf(sent: unknown) {
  const engine = asRecord(sent);
  return {
    make: asText(engine.engineMake),
    model: asText(engine.engineModel),
    configuration: asText(engine.engine).toLowerCase(),
    fuelType: asText(engine.fuelType).toLowerCase(),
    power: { value: asNumber(engine.horsePower) ?? null, unit: 'hp' },
    hours: asNumber(engine.engineHours) ?? null,
  };
}

/**
 * Photos and video are replaced independently: the one that was not sent keeps its entries. An
 * empty video text removes the video. Images come first in the result.
 */
function mediaOf({ media }: OwnListing, { photos, video }: JsonRecord): OwnListing['media'] {
  const images = media.filter(({ mediaType }) => mediaType === 'image');
  const videos = media.filter(({ mediaType }) => mediaType !== 'image');
  return [
    ...(photos === undefined ? images : asList(photos).map((one) => imageOf(ownPath(asText(one))))),
    ...(video === undefined
      ? videos
      : asText(video)
        ? [{ mediaType: 'external' as const, url: asText(video) }]
        : []),
  ];
}

/** Our own pictures are kept as paths: the next reader may know this server by another name. */
function ownPath(address: string): string {
  // An address that ends in `/img/1001/3.jpg?w=200` is kept as `/img/1001/3.jpg`. One that does
  // not match, such as a path that is bare already, comes back unchanged.
  return address.replace(/^https?:\/\/[^/]+(\/(?:img|uploads)\/[^?]*).*$/, '$1');
}
