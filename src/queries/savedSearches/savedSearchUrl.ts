/*
 * Turns the type filter of a search into an address on the web site. A filter that is missing,
 * selects all or can't be parsed leads to the general listing path instead of an error.
 */
import { setting } from '@/platform/settings';
import { webSearchPath } from '@/utils/search/webSearchPath';

const DEFAULT_PATH = '/boats-for-sale/';

/**
 * For example, '["power",["bass"]]|["sail"]' becomes { power: ['bass'], sail: [] }: a type without
 * a list of classes gets an empty one.
 */
const typesAndClasses = (text: string): Record<string, string[]> => {
  const segments = text
    .split('|')
    .filter((segment) => !segment.startsWith('["all"'))
    .map((segment): unknown => JSON.parse(segment))
    .filter(Array.isArray);
  return Object.fromEntries(
    segments.map(([type, classes]) => [type, Array.isArray(classes) ? classes : []]),
  );
};

const searchPath = (multiFacetedBoatTypeClass: string | undefined): string => {
  if (!multiFacetedBoatTypeClass) return DEFAULT_PATH;
  try {
    const selected = typesAndClasses(multiFacetedBoatTypeClass);
    if (Object.keys(selected).length === 0) return DEFAULT_PATH;
    return webSearchPath.generate({ multiFacetedBoatTypeClass: selected });
  } catch {
    return DEFAULT_PATH;
  }
};

/** Where the web site shows a search for these types and classes. */
export const buildSavedSearchUrl = (multiFacetedBoatTypeClass?: string): string =>
  `${setting('WEB_SITE_BASE_URL')}${searchPath(multiFacetedBoatTypeClass)}`;
