/** How much of each unit one of the sandbox's own units (ft, hp, mi, mph, gal, lb) makes. */
const FACTORS: Record<string, number> = {
  ft: 1,
  m: 0.3048,
  hp: 1,
  kw: 0.7457,
  mi: 1,
  km: 1.60934,
  nm: 0.868976,
  mph: 1,
  kmh: 1.60934,
  kn: 0.868976,
  gal: 1,
  galuk: 0.832674,
  l: 3.78541,
  lb: 1,
  lbs: 1,
  kg: 0.453592,
};

export function convert(value: number, unit: string | undefined, digits = 0): number {
  const scale = 10 ** digits;
  return Math.round(value * (FACTORS[unit?.toLowerCase() ?? ''] ?? 1) * scale) / scale;
}

/** Lengths keep two digits in metres, where a foot is a large step. */
export function lengthIn(feet: number, unit: string | undefined): number {
  return unit === 'm' ? convert(feet, 'm', 2) : Math.round(feet * 10) / 10;
}
