/*
 * Writes the sales text of a generated boat as a small piece of HTML. An opening, a line on the
 * boat's use, its engines, some highlights and an ending are chosen or built from the boat's own
 * data, then joined; parts that do not apply fall out on the way. The phrases come from the
 * caller's random source, so the same sequence of draws gives the same text.
 */
import type { Random } from '../../random.ts';
import { classOf } from '../classes.ts';
import { EQUIPMENT_LABELS } from '../equipment.ts';
import type { Boat } from '../types.ts';
import type { Profile } from './profiles.ts';

const USES: Record<Profile['use'], string[]> = {
  fishing: [
    'She runs dry in a chop and leaves room to fight a fish from any corner.',
    'The deck is clear from bow to stern, with storage exactly where you reach for it.',
    'Early mornings, full coolers, home by lunch: that is what she was built for.',
  ],
  family: [
    'Plenty of seats, deep sides and an easy step to the water make her a favourite with children.',
    'Tow the tube all morning and drift with a picnic all afternoon.',
    'She planes quickly, turns flat and is simple enough for a first boat.',
  ],
  cruising: [
    'The cabin is bright and dry, and the galley is one you really cook in.',
    'Two people handle her without raising their voices, and guests sleep well.',
    'Weekend on the hook or a month away: she carries what you need for both.',
  ],
  sport: [
    'She jumps out of the hole and holds her speed to the mile an hour.',
    'Ballast, tower and stereo all work as they should.',
    'Nothing else puts a smile on a teenager’s face this reliably.',
  ],
  sailing: [
    'All lines lead aft, so that one person can reef her from the cockpit.',
    'She points high, stands up to her canvas and is kind to her crew.',
    'The sails are crisp and the standing rigging was inspected this season.',
  ],
  paddling: [
    'Light enough to carry alone, steady enough to stand in.',
    'Lives in the garage, on the roof or on a dock, and is on the water in five minutes.',
  ],
};

const USED_ENDINGS = [
  'Service records are on hand, and a survey is welcome.',
  'The hull is clean and the upholstery has no tears.',
  'Stored indoors every winter and serviced every spring.',
  'Sold only because we are moving up in size.',
  'Turn the key and go. Sea trials by appointment.',
];

/**
 * Kept apart from the endings for used boats, which speak of service records and past winters that
 * a new boat cannot have.
 */
const NEW_ENDINGS = [
  'In stock now, with the full factory warranty.',
  'Ask about this season’s rebates and winter storage.',
  'Delivery to your dock can be arranged.',
];

/**
 * Expects a boat whose engines and features are already filled in. A used boat takes three draws
 * (opening, ending, use) and a new one two; changing that number or order shifts every later draw
 * from the same source, and with it the boats generated afterwards.
 */
export function describe(random: Random, boat: Boat, profile: Profile, water: string): string {
  const title = `${boat.year} ${boat.make} ${boat.model}`;
  const name = classOf(boat.boatClass).name.toLowerCase();
  const opening =
    boat.condition === 'new'
      ? `Meet the ${title}, a new ${name} ready for ${water}.`
      : random.pick([
          `This ${title} has spent her life on ${water} and shows real care.`,
          `A well-kept ${name} from ${water}, priced to find her next owner this season.`,
          `Here is your chance at a ${title} that needs nothing but a captain.`,
        ]);
  // Undefined for a boat without engines, such as one whose profile gives no horsepower; the power
  // paragraph is then dropped by the filter below.
  const engine = boat.engines[0];
  // The number of engines is the index into the words, so two give "twin". The list ends at four,
  // the most that createEngines returns.
  const power =
    engine &&
    `Power comes from ${['', 'a single', 'twin', 'triple', 'quad'][boat.engines.length]} ` +
      `${engine.make} ${engine.model} with ${engine.hours === 0 ? 'no hours yet' : `${engine.hours} hours`}.`;
  // At most seven features are listed, and the heading appears only when there are at least two.
  const highlights = boat.features.slice(0, 7).map((code) => `<li>${EQUIPMENT_LABELS[code]}</li>`);
  const ending = random.pick(boat.condition === 'new' ? NEW_ENDINGS : USED_ENDINGS);

  return [
    `<p>${escape([opening, random.pick(USES[profile.use])].join(' '))}</p>`,
    power && `<p>${escape(power)}</p>`,
    highlights.length > 1 && `<p><b>Highlights</b></p><ul>${highlights.join('')}</ul>`,
    `<p>${ending}</p>`,
  ]
    .filter(Boolean)
    .join('');
}

/**
 * The ampersand has to go first: the other way round, "<" would become "&lt;" and then "&amp;lt;".
 */
function escape(text: string): string {
  return text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
}
