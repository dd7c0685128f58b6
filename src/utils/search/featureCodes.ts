import { capitalize } from '@/shared/lib/capitalize';
import { isRecord } from './bodyParams';

const CODE_KEY = /^predefined\..*\.code$/;
const ABBREVIATION = /^(?!.*[aeiou])[a-z]{2,4}$/i;

const formatToken = (token: string): string =>
  ABBREVIATION.test(token) ? token.toUpperCase() : capitalize(token);

/** Equipment codes as words: "bow-thruster" gives "Bow Thruster", "gps" gives "GPS". */
export const formatFeatureCode = (code: string): string =>
  code
    .split('-')
    .flatMap((token) => token.trim() || [])
    .map(formatToken)
    .join(' ');

/** The equipment codes that a search's features ask for, by feature. */
export const getFeatureCodes = (features: unknown): [featureKey: string, codes: string[]][] =>
  Object.entries(isRecord(features) ? features : {})
    .filter(([key, codes]) => CODE_KEY.test(key) && Array.isArray(codes))
    .sort(([a], [b]) => a.localeCompare(b))
    .map(([key, codes]) => [
      key,
      (codes as unknown[]).flatMap((code) => (typeof code === 'string' && code.trim()) || []),
    ]);
