/**
 * Counts in days of 24 hours: daysBefore gives a UTC day as YYYY-MM-DD, which daysSince reads as
 * midnight UTC.
 */
const DAY = 86_400_000;

export function daysBefore(now: Date, days: number): string {
  return new Date(now.getTime() - days * DAY).toISOString().slice(0, 10);
}

export function daysSince(day: string, now: Date): number {
  return Math.floor((now.getTime() - Date.parse(day)) / DAY);
}
