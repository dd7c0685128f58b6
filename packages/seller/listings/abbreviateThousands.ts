/**
 * Shortens a count by the first limit it falls under, so the checks must run from small to large.
 */
const THOUSAND = 1000;
const MILLION = THOUSAND * THOUSAND;

/** "999", "12.3k", "123k", "1.3mm"; empty for what is no number. */
export const abbreviateThousands = (value: number | string): string => {
  const count = Number(value);
  // Text such as "many" becomes NaN and ends here, as does an infinite value.
  if (!Number.isFinite(count)) return '';
  if (Math.abs(count) < THOUSAND) return String(count);
  if (count < 100 * THOUSAND) return `${(count / THOUSAND).toFixed(1)}k`;
  // Cutting instead of rounding keeps 999,999 at "999k"; rounding would give "1000k".
  if (count < MILLION) return `${Math.floor(count / THOUSAND)}k`;
  if (count < 10 * MILLION) return `${(count / MILLION).toFixed(1)}mm`;
  return `${Math.floor(count / MILLION)}mm`;
};
