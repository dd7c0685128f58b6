/**
 * Builds the analytics timestamp from a single reading of the device's clock, with English month
 * names whatever the locale.
 */
const MONTHS = 'Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec'.split(' ');

/** Local time without leading zeros: "2024 Mar 5 9:7:3". */
export function generateAnalyticsTimestamp() {
  const now = new Date();
  const time = [now.getHours(), now.getMinutes(), now.getSeconds()].join(':');
  return `${now.getFullYear()} ${MONTHS[now.getMonth()]} ${now.getDate()} ${time}`;
}
