import { US_STATES } from '@/constants/states';
import { arrayToString } from '@/utils/search/paramMappers';

import type { NLPQueryParams } from './types';

/** Normalises to lower-case words without accents or punctuation, with a space around each. */
const wordsOf = (text: string): string => {
  const plain = text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
  return ` ${plain.replace(/[^a-z0-9]+/g, ' ').trim()} `;
};

const stands = (name: string, prompt: string): boolean =>
  name.trim() !== '' && wordsOf(prompt).includes(wordsOf(name));

/** "OR" and "ME" are also words: a state code must be in capitals or follow "in", "near" etc. */
const standsAsCode = (code: string, prompt: string): boolean =>
  new RegExp(`\\b${code}\\b`).test(prompt) ||
  new RegExp(`(,|\\b(in|near|around)( the)?) *${code}\\b`, 'i').test(prompt);

const isStateNamed = (state: string, prompt: string): boolean => {
  const row = Object.entries(US_STATES).find(([code, name]) =>
    [code, name].some((one) => one.toLowerCase() === state.toLowerCase()),
  );
  if (!row) return stands(state, prompt);
  const [code, name] = row;
  return stands(name, prompt) || standsAsCode(code, prompt);
};

const HOME_COUNTRY = ['USA', 'U.S.', 'United States', 'America', 'nationwide', 'anywhere'];

const isCountryNamed = (country: string, prompt: string): boolean => {
  const isHome = ['US', ...HOME_COUNTRY].some((name) => wordsOf(name) === wordsOf(country));
  const names = isHome ? HOME_COUNTRY : [country];
  return names.some((name) => stands(name, prompt)) || (isHome && standsAsCode('US', prompt));
};

/** What may follow "in", "near" or "around" without being a place. */
const NO_PLACE = [
  'me|us|my|our|this|here|stock',
  'the (area|water|market|\\d\\w*)',
  // Up to the next "in": "in LA in good condition" names a place.
  '((?!in\\b)[\\w-]+ ){0,3}(condition|shape)',
].join('|');
const BEFORE_PLACE = new RegExp(
  `(?<![\\w-]|interested )(in|near|around) +(?!(${NO_PLACE})\\b)\\p{L}`,
  'iu',
);

type Place = Pick<NLPQueryParams, 'city' | 'state' | 'zip' | 'country'>;

/** The place that the prompt itself names; the response may hold one derived from the position. */
export const findNamedPlace = (
  { city, state, subdivision, US_state, zip = '', country = '' }: NLPQueryParams,
  prompt: string,
): Place | undefined => {
  const itsState = state || subdivision || US_state || '';
  const cities = String(arrayToString(city)).split(',');
  if (cities.some((name) => stands(name, prompt))) return { city, state: itsState, zip };
  if (stands(zip, prompt)) return { zip };
  if (isStateNamed(itsState, prompt)) return { state: itsState };
  if (isCountryNamed(country, prompt)) return { country };
  // The service also understands "nyc" or "so cal".
  const hasPlace = Boolean(city?.length || itsState || zip);
  return hasPlace && BEFORE_PLACE.test(prompt) ? { city, state: itsState, zip } : undefined;
};
