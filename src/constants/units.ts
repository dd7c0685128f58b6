/**
 * Defines the systems of measurement and the display names of their units. `Measurements` is the
 * source: the unit types are derived from its keys, so a system can only name a code that has a
 * display name.
 */
export const DEFAULT_CURRENCY = 'USD';
export const CurrencySymbols = { USD: '$' } as const;

/** Display names of the unit codes, by quantity. */
export const Measurements = {
  speed: { mph: 'MPH', kmh: 'KMH', kn: 'Knots' },
  volume: { gal: 'Gallons (US)', galuk: 'Gallons (UK)', l: 'Liters' },
  length: { ft: 'Feet', m: 'Meters' },
  weight: { lb: 'Pounds', kg: 'Kilograms' },
  power: { kW: 'Kilowatts', hp: 'Horsepower' },
  distance: { mi: 'Miles', km: 'Kilometers' },
} as const;

/**
 * `Unit<'length'>` comes out as 'ft' | 'm'. A code added to `Measurements` widens the type by
 * itself.
 */
type Unit<Quantity extends keyof typeof Measurements> = keyof (typeof Measurements)[Quantity];

export type UnitSystem = {
  system: 'Imperial' | 'ImperialUK' | 'Metric';
  currency: typeof DEFAULT_CURRENCY;
  speed: Unit<'speed'>;
  volume: Unit<'volume'>;
  length: Unit<'length'>;
  weight: Unit<'weight'>;
  power: Unit<'power'>;
  distance: Unit<'distance'>;
  /**
   * `Measurements` has no quantity called range, so this one borrows the distance codes.
   */
  range: Unit<'distance'>;
};

/**
 * The UK system spreads this object, so a change here reaches it too, except for `system`,
 * `volume` and `power`.
 */
const Imperial: UnitSystem = {
  system: 'Imperial',
  currency: DEFAULT_CURRENCY,
  speed: 'mph',
  volume: 'gal',
  length: 'ft',
  weight: 'lb',
  power: 'hp',
  distance: 'mi',
  range: 'mi',
};

/**
 * The `Record` type makes a missing system a compile error. Each key equals the `system` inside
 * its value, and the order of the entries is the order of the pills on the settings screen.
 */
export const Systems: Record<UnitSystem['system'], UnitSystem> = {
  Imperial,
  ImperialUK: { ...Imperial, system: 'ImperialUK', volume: 'galuk', power: 'kW' },
  Metric: {
    system: 'Metric',
    currency: DEFAULT_CURRENCY,
    speed: 'kmh',
    volume: 'l',
    length: 'm',
    weight: 'kg',
    power: 'kW',
    distance: 'km',
    range: 'km',
  },
};

/** Specification titles whose values are lengths, weights and speeds. */
export const Dimensions: readonly string[] = [
  'LWL',
  'Nominal Length',
  'Length Overall',
  'Length On Deck',
  'Beam',
  'Bridge Clearance',
  'Max Bridge Clearance',
  'Min Draft',
  'Max Draft',
  'Cabin Headroom',
  'Freeboard',
];
export const Weights: readonly string[] = ['Dry Weight', 'Ballast', 'Displacement / Type'];
export const Speeds: readonly string[] = ['Cruising Speed', 'Max Speed'];
