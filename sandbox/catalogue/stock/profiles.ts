/** What the boats of one class have in common. */
export type Profile = {
  /**
   * The values used below are among those that Engine.category lists. The type is a plain string,
   * so a misspelling compiles.
   */
  drive: string;
  /**
   * As with the drive, the values below come from the list at Engine.fuel, and the compiler does
   * not check them.
   */
  fuel: string;
  material: string;
  shape: string;
  /** All engines together, for a length in feet. */
  horsepower: (lengthFt: number) => number;
  /** One cabin from the first length on, two from the second … */
  cabinsFrom: number[];
  /**
   * Multiplied by the length it gives a fraction more often than a whole number: 0.4 makes 8 seats
   * at 20 ft but 8.4 at 21 ft, so whoever fills Boat.seats has to round.
   */
  seatsPerFoot: number;
  /** Equipment that many, but not all, of them have. */
  equipment: string[];
  /**
   * A closed union, unlike the strings above, so a misspelt use fails to compile. It is set apart
   * from the equipment: "power-dualconsole" carries the offshore fishing gear and still counts as
   * "family".
   */
  use: 'fishing' | 'family' | 'cruising' | 'sport' | 'sailing' | 'paddling';
};

/**
 * Returns a function of length, so each profile fixes its own factor once. Power grows with the
 * cube of the length: factor 1 gives 0.021 * 8000 = 168 hp at 20 ft and 567 hp at 30 ft. A small
 * change of factor therefore weighs most on the longest boats. The result is not rounded.
 */
const planing = (factor: number) => (lengthFt: number) => factor * 0.021 * lengthFt ** 3;
/**
 * Grows in a straight line, for boats whose engine only assists the sails: 24 ft gives 16.2 hp and
 * 40 ft gives 37 hp. Below 24 ft the answer is 0, meaning no engine. Without that cut the formula
 * would turn negative under about 11.5 ft.
 */
const auxiliary = (lengthFt: number) => (lengthFt < 24 ? 0 : 1.3 * lengthFt - 15);
/**
 * A function rather than a plain 0, because horsepower is called with a length in every profile.
 * Classes that use it still inherit a drive and a fuel from their base, so the 0 is what marks
 * them as having no engine.
 */
const none = () => 0;

/**
 * The order matters: OFFSHORE takes the first five entries by position, which leaves out the
 * trailer. New entries belong after those five unless offshore boats should get them too.
 */
const FISHING = ['gps-chartplotter', 'fishfinder', 'vhf', 'rod-holders', 'live-well', 'trailer'];
/**
 * "power-sportfish" extends this list by two more entries, so whatever is added here reaches that
 * class as well as "power-center" and "power-dualconsole".
 */
const OFFSHORE = [
  ...FISHING.slice(0, 5),
  'radar',
  'autopilot',
  't-top',
  'cockpit-speakers',
  'marine-head',
];
/**
 * Shared by reference: the profiles spread from runabout that set no equipment of their own hold
 * this very array. Copy it before changing it for one class, as "power-jet" and "power-skiwake" do
 * to add their tower.
 */
const RUNABOUT = [
  'swim-platform',
  'bimini-top',
  'cockpit-speakers',
  'cockpit-cover',
  'swimming-ladder',
  'trailer',
];
/**
 * Serves "power-cruiser" and "power-express" as it stands, and is the first part of YACHT. An
 * addition here thus reaches the larger yachts too, and repeating it in YACHT would list it twice.
 */
const LIVING = [
  'gps-chartplotter',
  'vhf',
  'air-conditioning',
  'refrigerator',
  'microwave-oven',
  'marine-head',
  'shore-power-inlet',
  'battery-charger',
  'hot-water',
  'electric-windlass',
  'cockpit-table',
];
const YACHT = [
  ...LIVING,
  'radar',
  'autopilot',
  'generator',
  'inverter',
  'bow-thruster',
  'heating',
  'tv',
];
/**
 * "sail-racer" keeps the first six entries, up to the battened mainsail, and swaps the rest for
 * racing gear. Inserting something among those six pushes one of them out of the racer's list.
 */
const SAIL = [
  'gps-chartplotter',
  'vhf',
  'depthsounder',
  'wind-speed-and-direction',
  'autopilot',
  'battened-mainsail',
  'furling-genoa',
  'mainsail-cover',
  'steering-wheel',
  'marine-head',
  'solar-panel',
  'bimini-top',
  'refrigerator',
];

/**
 * The root of the other profiles: each one below is spread from it, directly or through another
 * base. A changed value here reaches every class that does not override it. The empty cabinsFrom
 * means no cabin at any length.
 */
const runabout: Profile = {
  drive: 'outboard',
  fuel: 'gasoline',
  material: 'fiberglass-composite',
  shape: 'deep-v',
  horsepower: planing(1),
  cabinsFrom: [],
  seatsPerFoot: 0.4,
  equipment: RUNABOUT,
  use: 'family',
};
/**
 * Keeps the hull, the full planing factor and the 0.4 seats per foot of runabout; the gear and the
 * use are what differ.
 */
const offshore: Profile = { ...runabout, equipment: OFFSHORE, use: 'fishing' };
/**
 * Four fifths of the runabout's power: 0.8 * 0.021 * 24³ is about 232 hp at 24 ft, against 290 hp
 * there.
 */
const inshore: Profile = {
  ...runabout,
  shape: 'modified-v',
  horsepower: planing(0.8),
  seatsPerFoot: 0.3,
  equipment: [...FISHING, 'trolling-motor'],
  use: 'fishing',
};
/**
 * Half the planing factor still means 672 hp at 40 ft, because of the cube. With these cabin steps
 * a boat of 40 ft has passed 22 and 34 but not 44, which makes two cabins; one of 56 ft has four.
 * The steps must stay in rising order.
 */
const yacht: Profile = {
  ...runabout,
  drive: 'inboard',
  fuel: 'diesel',
  horsepower: planing(0.5),
  cabinsFrom: [22, 34, 44, 56],
  seatsPerFoot: 0.28,
  equipment: YACHT,
  use: 'cruising',
};
/**
 * Takes the inboard diesel from yacht and replaces the rest that depends on size. The first cabin
 * step, 24 ft, is also the length at which auxiliary starts to give power, so a shorter boat of
 * this profile has neither cabin nor engine.
 */
const sailing: Profile = {
  ...yacht,
  shape: 'fin-keel',
  horsepower: auxiliary,
  cabinsFrom: [24, 31, 40, 48],
  seatsPerFoot: 0.18,
  equipment: SAIL,
  use: 'sailing',
};
/**
 * The low factor suits short hulls: 16 ft comes to 0.4 * 0.021 * 4096, about 34 hp. Classes that
 * are paddled or sailed replace it with none.
 */
const small: Profile = {
  ...runabout,
  shape: 'flat-bottom',
  horsepower: planing(0.4),
  seatsPerFoot: 0.25,
  equipment: ['trailer', 'cockpit-cover'],
  use: 'fishing',
};

/**
 * Keyed by boat class, the same strings as the inner keys of MAKES. In each entry the spread comes
 * first and the overrides after it; the other way round the base would win. Spreads are shallow,
 * and some classes, such as "power-bay" and "power-saltfish", are one and the same object, so
 * treat the entries as read-only: a change made to one in place would show in the other.
 */
export const PROFILES: Record<string, Profile> = {
  'power-aluminumfish': { ...inshore, material: 'aluminum', horsepower: planing(1) },
  'power-bass': { ...inshore, horsepower: planing(1.35), seatsPerFoot: 0.18 },
  'power-bay': inshore,
  'power-bowrider': { ...runabout, drive: 'inboard-outboard' },
  'power-center': offshore,
  'power-cruiser': { ...yacht, fuel: 'gasoline', drive: 'inboard-outboard', equipment: LIVING },
  'power-cuddy': { ...runabout, drive: 'inboard-outboard', cabinsFrom: [18] },
  'power-deck': { ...runabout, shape: 'modified-v', horsepower: planing(0.8), seatsPerFoot: 0.5 },
  'power-downeast': { ...yacht, shape: 'semi-displacement', horsepower: planing(0.4) },
  'power-dualconsole': { ...offshore, use: 'family' },
  'power-electric': {
    ...runabout,
    drive: 'inboard',
    fuel: 'electric',
    shape: 'displacement',
    // The same at every length, so the 18 ft and the 22 ft boats both get 7 hp.
    horsepower: () => 7,
    seatsPerFoot: 0.5,
    equipment: ['battery-charger', 'cockpit-table', 'cockpit-speakers', 'cockpit-cushions'],
  },
  'power-express': {
    ...yacht,
    fuel: 'gasoline',
    drive: 'inboard-outboard',
    cabinsFrom: [22, 36],
    equipment: LIVING,
  },
  'power-houseboat': {
    ...yacht,
    fuel: 'gasoline',
    shape: 'flat-bottom',
    horsepower: planing(0.12),
    cabinsFrom: [22, 30, 40, 50],
  },
  'power-jet': {
    ...runabout,
    drive: 'jet-drive',
    horsepower: planing(1.4),
    equipment: [...RUNABOUT, 'wakeboard-tower'],
    use: 'sport',
  },
  'power-motoryacht': yacht,
  'power-pontoon': {
    ...runabout,
    material: 'aluminum',
    shape: 'pontoon',
    horsepower: planing(0.6),
    seatsPerFoot: 0.52,
  },
  'power-pwc': {
    ...runabout,
    drive: 'jet-drive',
    material: 'fiberglass-reinforced',
    horsepower: planing(6),
    seatsPerFoot: 0.26,
    equipment: ['swimming-ladder', 'trailer', 'cockpit-cover'],
    use: 'sport',
  },
  'power-saltfish': inshore,
  'power-skiwake': {
    ...runabout,
    drive: 'inboard',
    shape: 'modified-v',
    horsepower: planing(1.7),
    seatsPerFoot: 0.62,
    equipment: [...RUNABOUT, 'wakeboard-tower'],
    use: 'sport',
  },
  'power-sportfish': {
    ...offshore,
    cabinsFrom: [22, 36, 46, 54],
    equipment: [...OFFSHORE, 'generator', 'air-conditioning'],
  },
  'power-trawler': { ...yacht, shape: 'semi-displacement', horsepower: planing(0.3) },
  'sail-catamaran': {
    ...sailing,
    shape: 'catamaran',
    // For both hulls' engines together, and with no lower cut: 40 ft gives 104 hp, where auxiliary
    // would give 37, and 20 ft still gives 52.
    horsepower: (lengthFt) => 2.6 * lengthFt,
    cabinsFrom: [20, 26, 32, 38],
    seatsPerFoot: 0.25,
  },
  'sail-cruiser': sailing,
  'sail-daysailer': {
    ...sailing,
    cabinsFrom: [],
    horsepower: none,
    equipment: ['battened-mainsail', 'mainsail-cover', 'trailer'],
  },
  'sail-ketch': sailing,
  'sail-racer': {
    ...sailing,
    equipment: [...SAIL.slice(0, 6), 'spinnaker', 'spinnaker-pole', 'electric-winch'],
  },
  'sail-sloop': sailing,
  'small-dinghy': { ...small, horsepower: none, use: 'paddling' },
  'small-inflatable': { ...small, material: 'hypalon', shape: 'modified-v' },
  'small-jon': { ...small, material: 'aluminum' },
  'small-kayak': {
    ...small,
    material: 'plastic',
    shape: 'other',
    horsepower: none,
    seatsPerFoot: 0.1,
    equipment: ['rod-holders'],
    use: 'paddling',
  },
  'small-skiff': small,
};
