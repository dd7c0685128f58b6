/**
 * Blends colour strings: mix splits both into channels with rgb, weighs them by share and joins
 * them through hex, which clamps each channel to 0 to 255.
 */
export type Rgb = [number, number, number];

export function rgb(hex: string): Rgb {
  // Needs six digits: '#fff' would come out as 0, 15, 255.
  const value = parseInt(hex.slice(1), 16);
  return [value >> 16, (value >> 8) & 255, value & 255];
}

export function hex(colour: Rgb): string {
  const digits = colour.map((part) =>
    Math.round(Math.min(255, Math.max(0, part)))
      .toString(16)
      .padStart(2, '0'),
  );
  return `#${digits.join('')}`;
}

/** `from` at 0, `to` at 1. */
export function mix(from: string, to: string, share: number): string {
  const [r, g, b] = rgb(from);
  const [r2, g2, b2] = rgb(to);
  return hex([r + (r2 - r) * share, g + (g2 - g) * share, b + (b2 - b) * share]);
}
