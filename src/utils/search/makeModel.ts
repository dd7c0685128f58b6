import { parseSegments, writeSegment } from './segments';

export type MakeModelEntry = { make: string; models: string[] };

/** The search slug of a make or model name: "Sea Ray" becomes "sea-ray". */
export const cleanStringForSearch = (name: string): string =>
  name
    .toLowerCase()
    .replace(/(?<=\w)-(?=\w)/g, '--')
    .replace(/\s/g, name.includes('&') ? '' : '-')
    .replace(/&/g, '$');

/** The slug of what may be one already, as in links and answers. */
export const toSlug = (name: string): string =>
  /[\p{Lu}\s&]/u.test(name) ? cleanStringForSearch(name) : name;

const WRITTEN_AS: Record<string, string> = { '--': '-', '-': ' ', $: ' & ' };

/** A slug for people to read: "grady--white" becomes "Grady-White". */
export const nameOfSlug = (slug: string): string =>
  slug
    .replace(/--|-|\$/g, (mark) => WRITTEN_AS[mark] ?? mark)
    .replace(/(?<=^|[ -])\p{L}/gu, (letter) => letter.toUpperCase());

export const buildMakeModelSegment = (make: string, models?: readonly string[]): string =>
  make ? writeSegment(make, models) : '';

export const parseMultiFacetedMakeModel = (text: string | null | undefined): MakeModelEntry[] =>
  parseSegments(text).flatMap(([make, models]) => {
    if (typeof make !== 'string') return [];
    const names = Array.isArray(models)
      ? models.map((model) => String(model ?? '')).filter(Boolean)
      : [];
    return make || names.length > 0 ? [{ make, models: names }] : [];
  });

export const getMakesFromMultiFacetedMakeModel = (text: string | null | undefined): string[] => [
  ...new Set(parseMultiFacetedMakeModel(text).flatMap(({ make }) => make || [])),
];

export const getModelsFromMultiFacetedMakeModel = (text: string | null | undefined): string[] => [
  ...new Set(parseMultiFacetedMakeModel(text).flatMap(({ models }) => models)),
];

export const hasModelsInMultiFacetedMakeModel = (text: string | null | undefined): boolean =>
  parseMultiFacetedMakeModel(text).some(({ models }) => models.length > 0);

const rewrite = (
  text: string | null | undefined,
  write: (entry: MakeModelEntry) => string,
): string => parseMultiFacetedMakeModel(text).map(write).filter(Boolean).join('|');

/** The same choice, with names turned into slugs. */
export const normalizeMakeModelValue = (text: string | null | undefined): string =>
  rewrite(text, ({ make, models }) => buildMakeModelSegment(toSlug(make), models.map(toSlug)));

/** The choice for people to read: "Sea Ray - Sundancer 320, Cobalt". */
export const describeMakeModels = (text: string | null | undefined): string =>
  parseMultiFacetedMakeModel(text)
    .filter(({ make }) => make !== 'all')
    .map(({ make, models }) =>
      [nameOfSlug(make), models.map(nameOfSlug).join(', ')].filter(Boolean).join(' - '),
    )
    .join(', ');

export const stripModelsFromMultiFacetedMakeModel = (text: string | null | undefined): string =>
  rewrite(text, ({ make }) => buildMakeModelSegment(make));
