/*
 * Generates a large, repeatable stock of plausible boats. The dealers of every town are made
 * first, then the boats one by one, each from a random offer, town and age, from which price,
 * hours, engines and seller follow. All of it draws on one random source, so the order and number
 * of draws are part of the result: one draw more changes every boat after it.
 */
import { createRandom } from '../../random.ts';
import type { Random } from '../../random.ts';
import { daysBefore } from '../dates.ts';
import { PLACES } from '../places.ts';
import { TOWNS } from '../towns.ts';
import type { Boat, Seller } from '../types.ts';
import { describe } from './descriptions.ts';
import { createEngines } from './engines.ts';
import { MAKES } from './makes.ts';
import type { Model } from './makes.ts';
import { PROFILES } from './profiles.ts';
import type { Profile } from './profiles.ts';
import { createDealer, createOwner, phoneNumber } from './sellers.ts';

/**
 * Generated ids start well above those of the fixed and promoted boats, which stay below 1200.
 */
const FIRST_ID = 10001;
const FIRST_DEALER_ID = 700;
const FIRST_OWNER_ID = 5000;
const NEWEST_YEAR = 2027;

type Offer = { make: string; boatClass: string; model: Model };

/**
 * One entry for each model, so a make with many models is drawn more often than one with few.
 */
const OFFERS: Offer[] = Object.entries(MAKES).flatMap(([make, classes]) =>
  Object.entries(classes).flatMap(([boatClass, models]) =>
    models.map((model) => ({ make, boatClass, model })),
  ),
);

/** Town indexes, each repeated by its market size, for a weighted random pick. */
const MARKETS = TOWNS.flatMap((town, index) => Array<number>(town[5]).fill(index));

export function createGeneratedBoats(count: number, now: Date): Boat[] {
  // The constant start makes the stock the same on each run for the same count and date.
  const random = createRandom(20);
  // A town is known by its index, which has to mean the same place in PLACES and TOWNS. Dealer ids
  // leave room for ten in each town.
  const dealers = PLACES.map((place, town) =>
    Array.from({ length: Math.ceil(TOWNS[town]![5] / 2) }, (_, index) =>
      createDealer(random, FIRST_DEALER_ID + town * 10 + index, place),
    ),
  );
  return Array.from({ length: count }, (_, index) => createBoat(random, index, dealers, now));
}

function createBoat(random: Random, index: number, dealers: Seller[][], now: Date): Boat {
  const id = FIRST_ID + index;
  const { make, boatClass, model } = random.pick(OFFERS);
  const [modelName, lengthFt, newPrice] = model;
  const profile = PROFILES[boatClass]!;
  const town = random.pick(MARKETS);
  const isNew = random.chance(0.25);
  // Squared, so that young boats are many and old ones few.
  const age = isNew ? random.whole(0, 1) : 1 + Math.floor(random.next() ** 2 * 34);
  // A draw of 0.5 gives an age of 1 + floor(0.25 * 34) = 9 and so the year 2018; used boats are
  // between 1 and 34 years old.
  const year = NEWEST_YEAR - age;
  // New boats come only from dealers. A town can be drawn only with a market size of at least 1,
  // which gives it at least one dealer, so the list is not empty.
  const seller =
    isNew || random.chance(0.5)
      ? random.pick(dealers[town]!)
      : createOwner(random, FIRST_OWNER_ID + index);
  // Squared like the age: half of the boats were published within the last 100 days of a possible
  // 400.
  const publishedDaysAgo = Math.floor(random.next() ** 2 * 400);
  const price = askingPrice(random, newPrice * 1000, age, isNew);
  const hours = isNew ? 0 : Math.round(age * random.between(15, 95));

  const boat: Boat = {
    id,
    make,
    model: modelName,
    year,
    boatClass,
    condition: isNew ? 'new' : 'used',
    lengthFt,
    ...measure(boatClass, lengthFt),
    price: random.chance(0.04) ? undefined : price,
    priceDrop: undefined,
    published: daysBefore(now, publishedDaysAgo),
    status: random.chance(0.04) ? 'pending' : 'active',
    place: PLACES[town],
    seller,
    phone: seller.profile?.phone ?? phoneNumber(random),
    smsOptIn: random.chance(0.5),
    hull: {
      material: random.chance(0.04) ? rareMaterial(profile) : profile.material,
      shape: profile.shape,
      warranty: isNew || (age < 5 && random.chance(0.5)),
    },
    engines: createEngines(random, profile, { make, lengthFt, year, hours }),
    cabins: profile.cabinsFrom.filter((from) => lengthFt >= from).length,
    seats: Math.max(1, Math.round(lengthFt * profile.seatsPerFoot)),
    features: random.some(profile.equipment, 0.65),
    photos: Array.from({ length: random.whole(4, 18) }, (_, n) => `/img/${id}/${n + 1}.jpg`),
    description: '',
  };
  // Boats without a price are passed over, as there is nothing to lower.
  if (boat.price && !isNew && random.chance(0.12)) {
    // Two to eight percent of the price, to the nearest 250 and never less: 5 percent of 61,000 is
    // 3050 and becomes 3000.
    const amount = Math.max(250, Math.round((boat.price * random.between(0.02, 0.08)) / 250) * 250);
    // Held to the listing's own age, so that a price cannot drop before the boat was published.
    const daysAgo = Math.floor(random.next() * Math.min(publishedDaysAgo, 90));
    boat.priceDrop = { amount, date: daysBefore(now, daysAgo) };
  }
  // Comes last because the text is made from the finished boat, its engines and features included.
  boat.description = describe(random, boat, profile, TOWNS[town]![6]);
  return boat;
}

/** Boats lose a tenth at once and about six percent a year, and keep at least a tenth. */
function askingPrice(random: Random, newPrice: number, age: number, isNew: boolean): number {
  const worth = isNew ? 1 : Math.max(0.1, 0.9 * 0.94 ** age);
  const exact = newPrice * worth * random.between(0.88, 1.12);
  const step = exact < 20_000 ? 100 : exact < 100_000 ? 500 : 1000;
  // Rounds to the step for its price class, and at least one step, so a price cannot reach zero.
  // An exact 43,260 has the step 500 and gives 43,500, or 43,400 when the next line takes off 100.
  const rounded = Math.max(1, Math.round(exact / step)) * step;
  return random.chance(0.5) ? rounded : rounded - (step === 100 ? 5 : 100);
}

/**
 * Cruising and sailing boats turn to steel and other fiberglass ones to wood; boats of any other
 * material keep their own.
 */
function rareMaterial(profile: Profile): string {
  if (profile.use === 'cruising' || profile.use === 'sailing') return 'steel';
  return profile.material === 'fiberglass-composite' ? 'wood' : profile.material;
}

function measure(boatClass: string, lengthFt: number): Pick<Boat, 'beamFt' | 'draftFt'> {
  // The catamaran is tested before the general "sail-" prefix, which it also carries. At 40 feet
  // it gets a beam of 22 and a draft of 4, where another sailing boat gets 13 and 6.
  const [beamFt, draftFt] =
    boatClass === 'sail-catamaran'
      ? [lengthFt * 0.55, lengthFt * 0.1]
      : boatClass.startsWith('sail-')
        ? [3 + lengthFt * 0.25, 2 + lengthFt * 0.1]
        : boatClass === 'small-kayak'
          ? [2.8, 0.4]
          : boatClass === 'power-pwc'
            ? [4, 1]
            : [3.2 + lengthFt * 0.24, 0.7 + lengthFt * 0.045];
  return { beamFt: Math.round(beamFt * 10) / 10, draftFt: Math.round(draftFt * 10) / 10 };
}
