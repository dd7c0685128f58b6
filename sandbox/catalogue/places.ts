/*
 * Knows the sandbox's towns, finds them by zip, name or position, and measures distances.
 * Unreadable zips and positions give undefined, so callers must handle that, whereas an unknown
 * name throws.
 */
import { TOWNS } from './towns.ts';
import type { Place } from './types.ts';

const EARTH_RADIUS_MI = 3958.8;

export type Position = { lat: number; lon: number };

export const PLACES: readonly Place[] = TOWNS.map(([city, state, zip, lat, lon]) => ({
  city,
  state,
  zip,
  lat,
  lon,
}));

const byZip = new Map(PLACES.map((place) => [place.zip, place]));
/**
 * A map keeps the last entry for a key, so the list is reversed to let the first town of each area
 * win.
 */
const byArea = new Map(PLACES.toReversed().map((place) => [place.zip.slice(0, 3), place]));

export function placeNamed(city: string, state: string): Place {
  const place = PLACES.find((one) => one.city === city && one.state === state);
  if (!place) throw new Error(`No such place: ${city}, ${state}`);
  return place;
}

/** The first three digits name a postal area, so neighbouring zips lead to its town. */
export function placeOfZip(zip: string): Place | undefined {
  if (!/^\d{5}(-\d{4})?$/.test(zip)) return undefined;
  return byZip.get(zip.slice(0, 5)) ?? byArea.get(zip.slice(0, 3));
}

export function milesBetween(from: Position, to: Position): number {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  // The haversine formula, which stays accurate over short distances.
  const lat = Math.sin(radians(to.lat - from.lat) / 2) ** 2;
  const lon = Math.sin(radians(to.lon - from.lon) / 2) ** 2;
  const arc = lat + Math.cos(radians(from.lat)) * Math.cos(radians(to.lat)) * lon;
  // Rounding can push the value just above 1 for opposite points, where asin would give NaN.
  return 2 * EARTH_RADIUS_MI * Math.asin(Math.sqrt(Math.min(1, arc)));
}

export function nearestPlace(position: Position): Place {
  return PLACES.reduce((best, place) =>
    milesBetween(position, place) < milesBetween(position, best) ? place : best,
  );
}

export function readPosition(query: Record<string, string>): Position | undefined {
  const lat = Number.parseFloat(query.lat ?? '');
  const lon = Number.parseFloat(query.lon ?? '');
  // Missing or unreadable numbers are NaN, which fails both comparisons.
  return Math.abs(lat) <= 90 && Math.abs(lon) <= 180 ? { lat, lon } : undefined;
}
