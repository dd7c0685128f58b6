/**
 * Holds the boat classes with their display names and headings. The table is written by heading,
 * flattened once into the list CLASSES, and indexed by value for classOf.
 */
type BoatClass = { value: string; name: string; heading: Heading };

type Heading = 'Power Boats' | 'PWCs' | 'Sailboats' | 'Small Boats';

/**
 * The order of headings and of classes within them is the order of CLASSES, so moving a line here
 * moves it in the list.
 */
const NAMES: Record<Heading, Record<string, string>> = {
  'Power Boats': {
    'power-aluminumfish': 'Aluminum Fishing',
    'power-bass': 'Bass',
    'power-bay': 'Bay',
    'power-bowrider': 'Bowrider',
    'power-center': 'Center Console',
    'power-cruiser': 'Cruiser',
    'power-cuddy': 'Cuddy Cabin',
    'power-deck': 'Deck',
    'power-downeast': 'Downeast',
    'power-dualconsole': 'Dual Console',
    'power-electric': 'Electric Launch',
    'power-express': 'Express Cruiser',
    'power-houseboat': 'House Boat',
    'power-jet': 'Jet Boat',
    'power-motoryacht': 'Motor Yacht',
    'power-pontoon': 'Pontoon',
    'power-saltfish': 'Saltwater Fishing',
    'power-skiwake': 'Ski and Wakeboard',
    'power-sportfish': 'Sport Fishing',
    'power-trawler': 'Trawler',
  },
  PWCs: { 'power-pwc': 'Personal Watercraft' },
  Sailboats: {
    'sail-catamaran': 'Catamaran',
    'sail-cruiser': 'Sailing Cruiser',
    'sail-daysailer': 'Daysailer',
    'sail-ketch': 'Ketch',
    'sail-racer': 'Racer',
    'sail-sloop': 'Sloop',
  },
  'Small Boats': {
    'small-dinghy': 'Dinghy',
    'small-inflatable': 'Inflatable',
    'small-jon': 'Jon Boat',
    'small-kayak': 'Kayak',
    'small-skiff': 'Skiff',
  },
};

/**
 * Object.entries widens the keys to plain strings, hence the cast back to Heading.
 */
export const CLASSES: readonly BoatClass[] = Object.entries(NAMES).flatMap(([heading, classes]) =>
  Object.entries(classes).map(([value, name]) => ({ value, name, heading: heading as Heading })),
);

/**
 * Values must be unique across all headings, since a later duplicate would replace the earlier one
 * here.
 */
const byValue = new Map(CLASSES.map((one) => [one.value, one]));

export function classOf(value: string): BoatClass {
  // An unknown value is its own name and counts as a power boat, so callers always get a class.
  return byValue.get(value) ?? { value, name: value, heading: 'Power Boats' };
}
