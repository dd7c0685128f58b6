/*
 * Makes up the sellers of the sandbox's boats: private owners with just a name, and dealers with a
 * full profile and sometimes a sales representative. Every varying detail is drawn from the Random
 * passed in, while the id and the dealer's place come from the caller. The draws are taken in the
 * order in which the code evaluates them, so adding, dropping or moving one changes which draw
 * feeds each later field. Nothing is remembered between calls, so names can repeat and telling
 * sellers apart rests on the ids the caller hands out.
 */
import type { Random } from '../../random.ts';
import type { DealerProfile, Place, Seller } from '../types.ts';

/**
 * Combined freely with LAST_NAMES: 22 by 22 gives 484 full names, few enough for two sellers to
 * share one.
 */
const FIRST_NAMES = [
  'Alice',
  'Ben',
  'Carla',
  'Dan',
  'Elena',
  'Frank',
  'Grace',
  'Hector',
  'Irene',
  'Jack',
  'Karen',
  'Luis',
  'Maria',
  'Nate',
  'Olivia',
  'Paul',
  'Quinn',
  'Rachel',
  'Steve',
  'Tina',
  'Victor',
  'Wanda',
];
const LAST_NAMES = [
  'Anders',
  'Brookes',
  'Castillo',
  'Dunmore',
  'Ellery',
  'Fairbank',
  'Garrow',
  'Hollis',
  'Ingram',
  'Jessup',
  'Kirkwood',
  'Lindqvist',
  'Mercado',
  'Norwood',
  'Ostrander',
  'Pelham',
  'Quimby',
  'Rosario',
  'Stanhope',
  'Thackeray',
  'Vance',
  'Whitlock',
];
/**
 * Follows the city in a dealer's name, so each entry has to read well after one.
 */
const YARDS = [
  'Yacht Sales',
  'Marine',
  'Boat Center',
  'Marine Group',
  'Boat Works',
  'Yacht Brokers',
];
const STREETS = [
  'Harbor Drive',
  'Marina Way',
  'Dock Street',
  'Water Street',
  'Bayshore Road',
  'Lakeside Avenue',
];
/**
 * The undefined is one of the four choices on purpose of the type: it lets a verified dealer come
 * out without a badge.
 */
const BADGES = ['gold', 'silver', 'bronze', undefined] as const;
const MESSAGES = [
  'Happy to set up a video tour.',
  'Call or write any time.',
  'Sea trials every Saturday.',
];

/**
 * Draws of 4 and 2718 give "(555) 014-2718". The second draw starts at 1000, which keeps it at
 * four digits without padding.
 */
export const phoneNumber = (random: Random) =>
  `(555) 01${random.whole(0, 9)}-${random.whole(1000, 9999)}`;

/**
 * Leaves out the profile, which is how the Seller type marks a private seller.
 */
export function createOwner(random: Random, id: number): Seller {
  return { kind: 'private-seller', id, name: personName(random).join(' ') };
}

/**
 * The place serves three times: as the dealer's address, in the company name and, through
 * createSalesRep, in the biography. That keeps the three in agreement.
 */
export function createDealer(random: Random, id: number, place: Place): Seller {
  // Drawn before the profile is built because two fields need it: the flag itself and the badge,
  // which an unverified dealer does not get.
  const verified = random.chance(0.7);
  // The fields are evaluated from top to bottom, so their order is the order of the draws. An
  // unverified dealer skips the badge draw and one without a representative skips all of
  // createSalesRep's, so the number of draws differs from dealer to dealer.
  const profile: DealerProfile = {
    street: `${random.whole(10, 980)} ${random.pick(STREETS)}`,
    place,
    phone: phoneNumber(random),
    verified,
    badge: verified ? random.pick(BADGES) : undefined,
    soldListings: random.whole(4, 180),
    salesRep: random.chance(0.6) ? createSalesRep(random, place) : undefined,
  };
  // The yard is picked last, after the draws for the profile above.
  return { kind: 'dealer', id, name: `${place.city} ${random.pick(YARDS)}`, profile };
}

/**
 * The return type is looked up through DealerProfile because SalesRep is not exported from the
 * types.
 */
function createSalesRep(random: Random, place: Place): DealerProfile['salesRep'] {
  // Drawn ahead of the object, since the first name appears both in its own field and in the
  // biography.
  const [firstName, lastName] = personName(random);
  // The photo is a bare path that starts with "/img/people/". jsonText looks for that prefix and
  // puts the https origin before it, so a portrait moved elsewhere would lose that.
  return {
    firstName,
    lastName,
    biography:
      `${firstName} has helped families around ${place.city} into the right boat for ` +
      `${random.whole(3, 24)} years, and answers questions long after the sale.`,
    message: random.pick(MESSAGES),
    photo: `/img/people/${random.whole(2, 24)}.png`,
  };
}

/**
 * Gives the two parts separately: createOwner joins them with a space, and createSalesRep keeps
 * them in fields of their own.
 */
function personName(random: Random): [string, string] {
  return [random.pick(FIRST_NAMES), random.pick(LAST_NAMES)];
}
