/*
 * Serves a seller's own listings and holds back edits until they are published. All state lives in
 * memory: `owned` pairs each listing with its owner, package and figures, and the route handlers
 * read and change those same objects. A PATCH alters the listing and marks it as pending, while
 * the catalogue keeps its old values. Only `publish` carries the marked listings over, translated
 * from the listing's nested shape to the flat one of a catalogue boat.
 */
import type { Accounts } from '../accounts/accounts.ts';
import type { Boat, Catalogue } from '../catalogue/index.ts';
import { DONE, failure } from '../http/answers.ts';
import type { Route, SandboxAnswer } from '../http/types.ts';
import { asRecord } from '../http/values.ts';
import { applyChanges } from './applyChanges.ts';
import { type OwnListing, createOwnListing } from './ownListing.ts';
import { createPrivateBoats } from './samples.ts';

const PATH = '/secured/fsbo/listings';
/**
 * One day in milliseconds, the unit that `getTime` counts in.
 */
const DAY = 24 * 3_600_000;

type Figures = { impressions: number | null; views: number | null; saves: number | null };

/**
 * The owner, package and figures stay beside the listing, not in it, because the handlers send
 * `listing` out whole.
 */
type Owned = { ownerId: number; listing: OwnListing; packageName: string; figures: Figures };

export function createOwnListings({ secured }: Accounts, catalogue: Catalogue, now: Date) {
  const { owned, privateBoats } = createSamples(catalogue, now);

  // Finds the listing by owner and id together, so another seller's listing gets the same 404 as
  // an id that does not exist.
  const forOne = (answer: (owned: Owned, sent: unknown) => SandboxAnswer) =>
    secured(({ contactId }, { params, json }) => {
      const one = owned.find(
        ({ ownerId, listing }) => ownerId === contactId && listing.id === params.id,
      );
      return one ? answer(one, json) : failure(404, 'No such listing');
    });

  const routes: Route[] = [
    {
      method: 'GET',
      path: `${PATH}/user`,
      handler: secured(({ contactId }) => {
        const own = owned.filter(({ ownerId }) => ownerId === contactId);
        // An empty result is answered as an error, not as an empty list.
        if (own.length === 0) return failure(400, 'This user has no listings');
        return {
          json: {
            listings: own.map(({ listing }) => listing),
            packages: Object.fromEntries(
              own.map(({ listing, packageName }) => [listing.id, { localName: packageName }]),
            ),
          },
        };
      }),
    },
    {
      method: 'GET',
      path: `${PATH}/:id`,
      handler: forOne(({ listing, packageName }) => ({
        json: { listing, package: { localName: packageName } },
      })),
    },
    {
      method: 'GET',
      path: `${PATH}/:id/analytics`,
      handler: forOne(({ figures }) => ({ json: { ...figures, dateRefreshed: dayText(now) } })),
    },
    {
      method: 'PATCH',
      path: `${PATH}/:id`,
      handler: forOne(({ listing }, sent) => {
        // The edits sit under `listing` in the body. The return value is ignored: the change is
        // made on the object that `owned` holds, so later reads show it at once.
        applyChanges(listing, asRecord(asRecord(sent).listing));
        // Without this mark `publish` would skip the listing.
        listing.listingCreationInProgress = true;
        return DONE;
      }),
    },
  ];

  return {
    routes,
    /** A listing that only its seller sees. */
    privateBoat: (id: number) => privateBoats.find((boat) => boat.id === id),
    /** Pending changes reach the public listings. */
    publish() {
      for (const { listing } of owned) {
        if (!listing.listingCreationInProgress) continue;
        // Cleared before the lookup, so a listing that the catalogue lacks also stops being
        // pending.
        listing.listingCreationInProgress = false;
        const boat = catalogue.boat(Number(listing.id));
        if (boat) catalogue.change(boat.id, publicChanges(listing, boat));
      }
    },
  };
}

/**
 * Boat 1001 anchors the samples: its seller owns all of them. Without it both lists are empty, and
 * the routes find nothing for any user.
 */
function createSamples(catalogue: Catalogue, now: Date) {
  const boat = catalogue.boat(1001);
  if (!boat) return { owned: [], privateBoats: [] };
  const privateBoats = createPrivateBoats(boat.seller, boat.place);
  const inDays = (days: number) => new Date(now.getTime() + days * DAY);
  // Relies on the order in which `createPrivateBoats` returns its boats.
  const [inactive, expired] = privateBoats;
  const owned: Owned[] = [
    {
      ownerId: boat.seller.id,
      listing: createOwnListing(boat, 'active', inDays(335)),
      packageName: 'Premium',
      figures: { impressions: 12345, views: 987, saves: 12 },
    },
  ];
  // Not an image, so `publicChanges` leaves it out of the public photos.
  owned[0]?.listing.media.push({ mediaType: 'external', url: 'https://youtu.be/sample123' });
  if (inactive) {
    owned.push({
      ownerId: boat.seller.id,
      listing: createOwnListing(inactive, 'inactive', inDays(60)),
      packageName: 'Basic',
      figures: { impressions: 310, views: 42, saves: 0 },
    });
  }
  if (expired) {
    const listing = createOwnListing(expired, 'expired', inDays(-20));
    // Pending from the start, so the first `publish` handles this one without a PATCH before it.
    listing.listingCreationInProgress = true;
    owned.push({
      ownerId: boat.seller.id,
      listing,
      packageName: 'Basic',
      figures: { impressions: null, views: null, saves: null },
    });
  }
  return { owned, privateBoats };
}

/**
 * Length and beam fall back to the old boat when the listing has none. A boat without a place
 * stays without one; otherwise only city, state and zip are replaced. Every engine takes the
 * boat's year, and unknown power or hours become 0.
 */
function publicChanges({ price, description, media, location, boat }: OwnListing, old: Boat) {
  const { dimensions, engines } = boat.specifications;
  return {
    price: price.amount ?? undefined,
    description,
    photos: media.flatMap((one) => (one.mediaType === 'image' ? [one.externalUrl] : [])),
    lengthFt: dimensions.length.nominal.value ?? old.lengthFt,
    beamFt: dimensions.beam.value ?? old.beamFt,
    place: old.place && {
      ...old.place,
      city: location.city,
      state: location.countrySubDivisionCode,
      zip: location.postalCode,
    },
    engines: engines.map((engine) => ({
      make: engine.make,
      model: engine.model,
      year: old.year,
      power: engine.power.value ?? 0,
      hours: engine.hours ?? 0,
      category: engine.configuration,
      fuel: engine.fuelType,
    })),
  };
}

/**
 * Gives text such as "Jan 15, 2026", in the time zone of the machine.
 */
function dayText(date: Date): string {
  return date.toLocaleDateString('en-US', { month: 'short', day: 'numeric', year: 'numeric' });
}
