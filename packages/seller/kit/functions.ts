/** The id of each piece of a composite, say "listing-card-1001-title". */
export const createTestId = (prefix: string) => (suffix: string) => `${prefix}-${suffix}`;

/** `#RRGGBB` with an opacity from 0 to 1. */
export const hexToRgba = (hex: string, alpha: number): string => {
  const [red, green, blue] = [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16));
  return `rgba(${red}, ${green}, ${blue}, ${alpha})`;
};
