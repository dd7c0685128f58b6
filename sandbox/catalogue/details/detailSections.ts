/*
 * Builds the titled sections of a boat's page from its own data, estimated specifications and
 * equipment. Values are first converted to the units asked for, then passed to section, which
 * drops those that are falsy. Sections left with nothing are removed at the end, so a sparse boat
 * gets a shorter page, not empty headings.
 */
import { EQUIPMENT } from '../equipment.ts';
import { HULL_MATERIALS, HULL_SHAPES } from '../hulls.ts';
import type { Boat } from '../types.ts';
import { convert, lengthIn } from '../units.ts';
import { estimateSpecifications } from './specifications.ts';

export type Units = Record<string, string | undefined>;

type Datum = { title: string; value: unknown };

/** Equipment that sellers describe; all other pieces are only ticked. */
const DESCRIBED: Record<string, string> = {
  'battery-charger': '40 A',
  'shore-power-inlet': '30 A',
  generator: '7.5 kW, 240 hours',
  inverter: '2000 W',
  'gps-chartplotter': 'Twin 12-inch touchscreens',
  'air-conditioning': '16,000 BTU',
  'hot-water': '6 gal heater',
  'cockpit-speakers': 'Eight',
};

export function createDetailSections(boat: Boat, units: Units) {
  // Volume needs a default because its name is printed after the number. Weight, speed and range
  // reach convert as undefined when not asked for.
  const { length = 'ft', weight, speed, range, volume = 'gal' } = units;
  const estimated = estimateSpecifications(boat);
  // A missing value or 0 is passed on unconverted, and section then leaves it out.
  const feet = (value?: number) => value && lengthIn(value, length);
  const tank = (value?: number) => value && `${convert(value, volume)} ${volume}`;
  const { name, profile } = boat.seller;

  // The order here is the order on the page. The && guards may yield false, 0 or undefined, all of
  // which section drops. Seats become text without a guard, so 0 seats would still show, since "0"
  // is truthy; 0 cabins are left out.
  const plain = [
    section('Dimensions', {
      Hull: {
        'Nominal Length': feet(boat.lengthFt),
        'Length Overall': feet(estimated.lengthOverall),
        LWL: feet(estimated.waterline),
        Beam: feet(boat.beamFt),
        'Min Draft': feet(estimated.minDraft),
        'Max Draft': feet(boat.draftFt),
        'Max Bridge Clearance': feet(estimated.clearance),
        'Cabin Headroom': feet(estimated.headroom),
      },
      Weights: {
        'Dry Weight': convert(estimated.weight, weight),
        Ballast: estimated.ballast && convert(estimated.ballast, weight),
      },
    }),
    section('Performance', {
      '': {
        'Cruising Speed': estimated.cruisingSpeed && convert(estimated.cruisingSpeed, speed),
        'Max Speed': estimated.maxSpeed && convert(estimated.maxSpeed, speed),
        Range: estimated.range && convert(estimated.range, range),
      },
    }),
    section('Tanks', {
      '': {
        'Fuel Tank': tank(estimated.fuelTank),
        'Fresh Water Tank': tank(estimated.waterTank),
      },
    }),
    section('Accommodations', {
      '': {
        Cabins: boat.cabins > 0 && String(boat.cabins),
        'Seating Capacity': String(boat.seats),
      },
    }),
    section('Hull and Deck', {
      '': {
        'Hull Material': HULL_MATERIALS[boat.hull.material],
        'Hull Shape': HULL_SHAPES[boat.hull.shape],
        'Hull Warranty': boat.hull.warranty && 'Yes',
      },
    }),
  ];
  const equipment = Object.entries(EQUIPMENT).map(([title, labels]) => {
    // Goes through the known equipment rather than the boat's features, so the order is the same
    // for every boat and unknown codes are passed over.
    const owned = Object.entries(labels).filter(([code]) => boat.features.includes(code));
    // A generator, for instance, becomes a text entry with its power and hours, while a piece not
    // in DESCRIBED is a plain tick.
    const value = owned.map(([code, label]) =>
      DESCRIBED[code] ? { type: 'text', label, value: DESCRIBED[code] } : { type: 'tick', label },
    );
    // An empty array is truthy and would survive in section, so it is turned into false to make
    // the group disappear.
    return section(title, { '': { Equipment: value.length > 0 && value } });
  });
  // Without a profile there is no phone, and the section shows the name alone.
  const seller = section('Seller Info', { '': { Name: name, Phone: profile?.phone } });
  return [...plain, ...equipment, seller].filter(({ subSections }) => subSections.length > 0);
}

/** Leaves out what is not known, and the headers that nothing is left under. */
function section(name: string, blocks: Record<string, Record<string, unknown>>) {
  // Works from the inside out: first each block loses its unknown values, then blocks without data
  // go. A boat without ballast keeps Weights with just the dry weight.
  const subSections = Object.entries(blocks).map(([header, values]) => ({
    header,
    data: Object.entries(values).flatMap(([title, value]): Datum[] =>
      value ? [{ title, value }] : [],
    ),
  }));
  return { section: name, subSections: subSections.filter(({ data }) => data.length > 0) };
}
