/** Each section of the details with the codes that the search knows its equipment by. */
export const EQUIPMENT: Record<string, Record<string, string>> = {
  Electronics: {
    'gps-chartplotter': 'GPS Chartplotter',
    vhf: 'VHF Radio',
    depthsounder: 'Depth Sounder',
    fishfinder: 'Fish Finder',
    radar: 'Radar',
    autopilot: 'Autopilot',
    compass: 'Compass',
    'wind-speed-and-direction': 'Wind Instruments',
    'cockpit-speakers': 'Cockpit Speakers',
    tv: 'TV',
  },
  'Electrical Equipment': {
    'shore-power-inlet': 'Shore Power',
    'battery-charger': 'Battery Charger',
    generator: 'Generator',
    inverter: 'Inverter',
    'solar-panel': 'Solar Panel',
  },
  'Inside Equipment': {
    'air-conditioning': 'Air Conditioning',
    heating: 'Heating',
    refrigerator: 'Refrigerator',
    'microwave-oven': 'Microwave',
    'marine-head': 'Marine Head',
    'hot-water': 'Hot Water',
    'electric-bilge-pump': 'Electric Bilge Pump',
    'bow-thruster': 'Bow Thruster',
  },
  'Outside Equipment': {
    'swimming-ladder': 'Swim Ladder',
    'swim-platform': 'Swim Platform',
    'cockpit-cushions': 'Cockpit Cushions',
    'cockpit-table': 'Cockpit Table',
    'cockpit-shower': 'Cockpit Shower',
    'rod-holders': 'Rod Holders',
    'live-well': 'Live Well',
    'trolling-motor': 'Trolling Motor',
    'wakeboard-tower': 'Wakeboard Tower',
    'electric-windlass': 'Electric Windlass',
    trailer: 'Trailer',
  },
  Covers: {
    't-top': 'T-Top',
    hardtop: 'Hardtop',
    'bimini-top': 'Bimini Top',
    'cockpit-cover': 'Cockpit Cover',
    'mainsail-cover': 'Mainsail Cover',
  },
  Sails: {
    'battened-mainsail': 'Battened Mainsail',
    'furling-genoa': 'Furling Genoa',
    spinnaker: 'Spinnaker',
  },
  Rigging: {
    'steering-wheel': 'Steering Wheel',
    'electric-winch': 'Electric Winch',
    'spinnaker-pole': 'Spinnaker Pole',
  },
};

/**
 * Flattens the sections into one lookup from code to label, for callers that have a code but not
 * its section: "radar" and "trailer" are both found directly, though they come from different
 * sections. The empty object is the target of the merge; without it, Object.assign would write the
 * other sections' entries into Electronics. Codes have to stay unique across sections, because a
 * later section would silently replace the label of an earlier one. The merge runs once, when the
 * module loads, so entries added to EQUIPMENT afterwards don't appear here. An unlisted code reads
 * as undefined.
 */
export const EQUIPMENT_LABELS: Record<string, string> = Object.assign(
  {},
  ...Object.values(EQUIPMENT),
);
