const readChannels = (color: string): number[] | undefined => {
  'worklet';
  const digits = /^#?([\da-f]{6})$/i.exec(color)?.[1];
  return digits?.match(/../g)?.map((pair) => Number.parseInt(pair, 16));
};

/** The colour between two others; the first one where either is no `#RRGGBB`. */
export const interpolateColor = (from: string, to: string, fraction: number): string => {
  'worklet';
  const start = readChannels(from);
  const end = readChannels(to);
  if (!start || !end) return from;
  const channels = start.map((value, at) => Math.round(value + (end[at]! - value) * fraction));
  return `#${channels.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
};

/** The colour at a place from 0 to 1 on the way through the list and back again. */
export const getColorFromSequence = (colors: readonly string[], position: number): string => {
  'worklet';
  const sequence = [...colors, ...[...colors].reverse().slice(1)];
  const place = position * (sequence.length - 1);
  const lower = sequence[Math.floor(place)]!;
  const upper = sequence[Math.ceil(place)]!;
  return lower === upper ? lower : interpolateColor(lower, upper, place % 1);
};
