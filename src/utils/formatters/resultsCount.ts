export const NumberFormatStyle = { Round: 'round' } as const;

/** Plain digits, or shortened with "K" and "M". */
export function formatResultsCount(
  count: number,
  style?: (typeof NumberFormatStyle)[keyof typeof NumberFormatStyle],
) {
  if (style === NumberFormatStyle.Round) {
    if (count > 999_999) return `${Math.round(count / 1_000_000)}M`;
    if (count > 999) return `${Math.round(count / 1000)}K`;
  }
  return String(count);
}
