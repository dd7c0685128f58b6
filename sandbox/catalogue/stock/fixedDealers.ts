/*
 * Holds the dealers that fixed listings name as their sellers. They are shared constants, so a
 * change to one shows in every boat that refers to it, and their places are looked up once, on
 * loading.
 */
import { placeNamed } from '../places.ts';
import type { Seller } from '../types.ts';

const stuart = placeNamed('Stuart', 'FL');
const seattle = placeNamed('Seattle', 'WA');
const miami = placeNamed('Miami', 'FL');

/**
 * The only profile here with a sales representative, so it covers the fullest form of a dealer.
 */
export const HARBOR_SAMPLE: Seller = {
  kind: 'dealer',
  id: 601,
  name: 'Harbor Sample Sales',
  profile: {
    street: '1 Sample Dock',
    place: stuart,
    phone: '555-010-2000',
    verified: true,
    badge: 'gold',
    soldListings: 30,
    salesRep: {
      firstName: 'Dora',
      lastName: 'Testdealer',
      biography:
        'Dora grew up on the St. Lucie River and has sold family boats in Stuart for eleven years. ' +
        'She takes every buyer out on the water before a price is named.',
      message: 'Ask me anything about this boat.',
      photo: '/img/people/1.png',
    },
  },
};

/** The same dealer without a profile. */
export const HARBOR_SAMPLE_PLAIN: Seller = { kind: 'dealer', id: 601, name: 'Harbor Sample Sales' };

export const SOUND_SAMPLE: Seller = {
  kind: 'dealer',
  id: 602,
  name: 'Sound Sample Yachts',
  profile: {
    street: '48 Example Pier',
    place: seattle,
    phone: '555-010-2100',
    verified: true,
    badge: 'silver',
    soldListings: 17,
  },
};

/**
 * Not verified and without a badge, unlike the two dealers above, so that both forms occur among
 * the listings.
 */
export const BAYFRONT_SAMPLE: Seller = {
  kind: 'dealer',
  id: 603,
  name: 'Bayfront Sample Marine',
  profile: {
    street: '300 Specimen Avenue',
    place: miami,
    phone: '555-010-2200',
    verified: false,
    soldListings: 8,
  },
};
