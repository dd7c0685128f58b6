/*
 * Turns the text of query parameters and the values of a request body into ranges, lists and
 * segments that filters can test. Input that sets no limit gives undefined or an empty result, so
 * a caller can tell "no filter" from a real one. Text ranges and body bounds both end as a Range
 * for isWithin, while flattenBody first brings nested groups to the dotted keys under which the
 * bounds are found.
 */
import { asList, asNumber } from '../../http/values.ts';
import { convert } from '../units.ts';

export type Range = { min: number; max: number };

/** "10000-50000", "10000-", "-50000"; a number alone is the least. */
export function readRange(text: string | undefined): Range | undefined {
  // The dash is optional, so "389000" fills only the first group and means 389000 and up, while
  // "-50000" fills only the last.
  const match = /^\s*(\d+(?:\.\d+)?)?\s*(-)?\s*(\d+(?:\.\d+)?)?\s*$/.exec(text ?? '');
  if (!match || (!match[1] && !match[3])) return undefined;
  const range = { min: Number(match[1] ?? 0), max: Number(match[3] ?? Infinity) };
  // "0-" counts as no range, because isWithin would otherwise drop boats whose value is undefined.
  return range.min === 0 && range.max === Infinity ? undefined : range;
}

export function isWithin(value: number | undefined, { min, max }: Range): boolean {
  return value !== undefined && value >= min && value <= max;
}

/** A comma list; "all" and "any" choose nothing. */
export function readList(text: string | undefined): string[] {
  const items = (text ?? '').split(',').map((item) => item.trim().toLowerCase());
  return items.filter((item) => item && item !== 'all' && item !== 'any');
}

/** "200mi", "200km" and "200" in miles. */
export function readMiles(text: string | undefined): number | undefined {
  const distance = Number.parseFloat(text ?? '');
  // The negated test also catches NaN, which a plain "distance <= 0" would let through.
  if (!(distance > 0)) return undefined;
  return /km\s*$/i.test(text ?? '') ? distance / convert(1, 'km', 5) : distance;
}

type Segment = { heads: string[]; members: string[] };

/** `["power",["power-center"]]` and the like, joined by "|". */
export function readSegments(text: string | undefined): Segment[] {
  const pieces = (text ?? '').split('|').map((piece) => piece.trim());
  return pieces
    .filter(Boolean)
    .map((piece) => readJsonSegment(piece) ?? readPlainSegment(piece))
    .filter(({ heads, members }) => heads.length + members.length > 0 && !heads.includes('all'));
}

/**
 * Gives undefined for text that does not parse and for JSON that is no array, which sends the
 * piece on to readPlainSegment.
 */
function readJsonSegment(piece: string): Segment | undefined {
  try {
    const items: unknown = JSON.parse(piece);
    return Array.isArray(items)
      ? { heads: textsOf(items), members: textsOf(items.flatMap(asList)) }
      : undefined;
  } catch {
    return undefined;
  }
}

function textsOf(items: unknown[]): string[] {
  return items.filter((item): item is string => typeof item === 'string' && item !== '');
}

/** Some clients escape nothing: `["bay$sea",["18"-skiff"]]`. */
function readPlainSegment(piece: string): Segment {
  const match = /^\[\s*"(.*?)"\s*(?:,\s*\[(.*)\]\s*)?\]$/.exec(piece);
  // A bare word becomes the only head; a bracketed piece that does not fit becomes an empty
  // segment, which readSegments drops.
  if (!match) return { heads: piece.startsWith('[') ? [] : [piece], members: [] };
  // For `["bay$sea",["18"-skiff"]]` the second group is `"18"-skiff"`; only its outer quotes go,
  // so the inch mark stays in 18"-skiff.
  return { heads: readNames(match[1]), members: readNames(match[2]?.trim().replace(/^"|"$/g, '')) };
}

function readNames(text = ''): string[] {
  return text.split(/"\s*,\s*"/).filter(Boolean);
}

/** The body's groups hold dotted keys; nested records mean the same. */
export function flattenBody(body: unknown, prefix = ''): Record<string, unknown> {
  // A record with gt or lt is a value, not a group: { safety: { seatingCapacity: { gt: 13 } } }
  // becomes { 'safety.seatingCapacity': { gt: 13 } }.
  if (!isRecord(body) || 'gt' in body || 'lt' in body) return prefix ? { [prefix]: body } : {};
  return Object.assign(
    {},
    ...Object.entries(body).map(([key, value]) =>
      flattenBody(value, prefix ? `${prefix}.${key}` : key),
    ),
  ) as Record<string, unknown>;
}

/** Both sides belong to the range; either may be missing. */
export function readBounds(value: unknown): Range | undefined {
  if (!isRecord(value)) return undefined;
  const range = { min: asNumber(value.gt) ?? -Infinity, max: asNumber(value.lt) ?? Infinity };
  return range.min === -Infinity && range.max === Infinity ? undefined : range;
}

function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
