import { CABIN_FILTER_VALUES, ENGINE_HOURS, ENGINE_TYPES } from '@/constants/searchParams';

import { hullDisplayToSlug } from './hullOptions';
import { priceDropDate } from './priceDropDate';

type Value = string | number | null | undefined;

const { maxHours } = ENGINE_HOURS;
const ENGINES_BY_WORD = new Map([
  ['single', '1'],
  ['twin', '2'],
  ['triple', '3'],
]);
const MANY = 4;

const numberOf = (text: string): number => parseInt(text, 10) || 0;

/** The text around its first hyphen; a leading hyphen is a sign. */
const splitAtHyphen = (text: string): [string, string] | undefined => {
  const hyphen = text.indexOf('-');
  return hyphen > 0 ? [text.slice(0, hyphen), text.slice(hyphen + 1)] : undefined;
};

const isOneOf = (values: object, text: string): boolean => Object.values(values).includes(text);

/** The number, or the larger side of a range. */
const largestOf = (text: string): number =>
  Math.max(...(splitAtHyphen(text) ?? [text]).map(numberOf));

/** A count as the filter's options have it: those from four on are one option. */
const countOption = (count: number, many: string): string => {
  if (count <= 0) return '';
  return count >= MANY ? many : String(count);
};

/** The greatest draft. */
export const parseNLPDraft = (value: Value): string => {
  const draft = largestOf(String(value ?? ''));
  return draft > 0 ? String(draft) : '';
};

export const parseNLPCabins = (value: Value): string => {
  const text = String(value ?? '');
  if (isOneOf(CABIN_FILTER_VALUES, text)) return text;
  return countOption(largestOf(text), CABIN_FILTER_VALUES.FOUR_PLUS);
};

export const parseNLPNumberOfEngines = (value: Value): string => {
  const text = String(value ?? '');
  const many = 'other';
  return text === many ? text : countOption(numberOf(text), many);
};

const hours = (count: number, suffix = ''): string =>
  count > 0 && count <= maxHours ? `${count}${suffix}` : '';

/** "500" is at most, "500-" at least so many hours. */
export const parseNLPEngineHours = (value: Value): string => {
  const text = String(value ?? '');
  const sides = splitAtHyphen(text);
  if (!sides) return hours(numberOf(text));
  const [from, to] = [numberOf(sides[0]), numberOf(sides[1])];
  if (!from) return hours(to);
  if (!to) return hours(from, '-');
  return hours(Math.min(from, to), `-${Math.min(Math.max(from, to), maxHours)}`);
};

/** "twin-outboard" names the engine and how many there are. */
export const parseNLPEngine = (
  value: string | null | undefined,
): { engine: string; numberOfEngines: string } => {
  const engine = hullDisplayToSlug(value ?? '');
  if (!isOneOf(ENGINE_TYPES, engine)) {
    const [word = '', type = ''] = splitAtHyphen(engine) ?? [];
    const numberOfEngines = ENGINES_BY_WORD.get(word);
    if (numberOfEngines && isOneOf(ENGINE_TYPES, type)) return { engine: type, numberOfEngines };
  }
  return { engine, numberOfEngines: '' };
};

export const mapNLPPriceRevisedSince = (isWanted: unknown): string =>
  isWanted ? priceDropDate() : '';
