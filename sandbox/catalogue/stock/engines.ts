/*
 * Chooses make, model and power for the engines of a boat. createEngines works from the profile's
 * total horsepower: it settles drive and fuel, divides the total among one to four engines, snaps
 * the share to a size on sale and then picks a builder. usualEngine is the short way for boats
 * whose power is already known, and reads the same table of builders without any random draw.
 */
import type { Random } from '../../random.ts';
import type { Engine } from '../types.ts';
import type { Profile } from './profiles.ts';

type Builder = {
  make: string;
  model: (power: number) => string;
  /** Found only in boats of the same make. */
  ownBoatsOnly?: boolean;
};

/** Longer boats than this carry their engines inside. */
const LONGEST_WITH_OUTBOARDS = 39.5;

/**
 * Power of a single engine, in ascending order, which decides ties in createEngines.
 */
const OUTBOARDS = [9.9, 20, 30, 40, 60, 90, 115, 150, 200, 250, 300, 350, 400];
const INBOARDS = [15, 21, 29, 40, 57, 80, 110, 150, 200, 260, 300, 350, 430, 550, 725, 1000, 1400];

/**
 * Keys are the drive and the fuel with a space between. The first builder of each entry is the one
 * usualEngine takes, so reordering a list changes the fixed boats.
 */
const BUILDERS: Record<string, Builder[]> = {
  'outboard gasoline': [
    { make: 'Yamaha', model: (power) => `F${power}` },
    {
      make: 'Mercury',
      model: (power) => (power < 200 ? `FourStroke ${power}` : `Verado ${power}`),
    },
    { make: 'Suzuki', model: (power) => `DF${power}` },
    { make: 'Honda', model: (power) => `BF${power}` },
  ],
  'inboard-outboard gasoline': [
    { make: 'MerCruiser', model: (power) => (power < 280 ? '4.5L MPI' : '6.2L MPI') },
    { make: 'Volvo Penta', model: (power) => `V${power < 280 ? 6 : 8}-${power}` },
  ],
  'inboard gasoline': [
    { make: 'Indmar', model: (power) => `Monsoon ${power}` },
    { make: 'PCM', model: (power) => `ZR${power}` },
  ],
  'inboard diesel': [
    { make: 'Yanmar', model: (power) => `${power < 100 ? '3YM' : '6LY'}-${power}` },
    { make: 'Volvo Penta', model: (power) => `D${power < 100 ? 2 : 6}-${power}` },
    { make: 'Cummins', model: (power) => `QSB ${power}` },
  ],
  'jet-drive gasoline': [
    { make: 'Rotax', model: (power) => `1630 ACE ${power}` },
    { make: 'Yamaha', model: () => '1.8L HO', ownBoatsOnly: true },
    { make: 'Kawasaki', model: () => '1498cc', ownBoatsOnly: true },
  ],
  'inboard electric': [{ make: 'Torqeedo', model: () => 'Cruise 10.0' }],
};

/** A plausible engine for boats whose own is not told. */
export function usualEngine(drive: string, fuel: string, power: number) {
  const builder = BUILDERS[`${drive} ${fuel}`]?.[0];
  return { make: builder?.make ?? 'Example', model: builder?.model(power) ?? 'V8' };
}

export function createEngines(
  random: Random,
  profile: Profile,
  boat: { make: string; lengthFt: number; year: number; hours: number },
): Engine[] {
  // A 42-foot boat with an outboard profile gets inboard diesels and only 0.7 of the profile's
  // power.
  const inside = profile.drive === 'outboard' && boat.lengthFt > LONGEST_WITH_OUTBOARDS;
  const drive = inside ? 'inboard' : profile.drive;
  const fuel = inside ? 'diesel' : profile.fuel;
  const total = profile.horsepower(boat.lengthFt) * (inside ? 0.7 : 1);
  if (total <= 0) return [];

  const sizes = drive === 'outboard' ? OUTBOARDS : INBOARDS;
  // One outboard stands for up to 360 horsepower: a total of 700 gives ceil(1.94) = 2 engines, and
  // 1500 would need 5 but stops at 4. Other drives get two engines only above both 330 horsepower
  // and 29 feet.
  const count =
    drive === 'outboard'
      ? Math.min(4, Math.ceil(total / 360))
      : total > 330 && boat.lengthFt > 29
        ? 2
        : 1;
  const wanted = (total / count) * random.between(0.85, 1.1);
  // Takes the size nearest to the wanted share. The comparison is strict, so a tie keeps the
  // smaller: 375 lies between the outboards of 350 and 400 and gives 350.
  const power =
    fuel === 'electric'
      ? 7
      : sizes.reduce((best, one) =>
          Math.abs(one - wanted) < Math.abs(best - wanted) ? one : best,
        );
  const builders = BUILDERS[`${drive} ${fuel}`] ?? [];
  // A builder of the boat's own make wins without a draw, so a Yamaha boat gets a Yamaha engine;
  // the others choose among builders that sell to everyone.
  const builder =
    builders.find((one) => one.make === boat.make) ??
    random.pick(builders.filter((one) => !one.ownBoatsOnly));

  const burnsGas = fuel === 'gasoline' && random.chance(0.01);
  // Every engine of a boat is alike, which lets the description speak of the first one only.
  return Array.from({ length: count }, () => ({
    make: builder.make,
    model: builder.model(power),
    year: boat.year,
    power,
    hours: boat.hours,
    category: drive,
    fuel: burnsGas ? 'other' : fuel,
  }));
}
