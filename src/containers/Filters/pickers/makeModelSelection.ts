import {
  buildMakeModelSegment,
  cleanStringForSearch,
  nameOfSlug,
  parseMultiFacetedMakeModel,
} from '@/utils/search/makeModel';

/** The chosen models of each chosen make, as slugs; an empty list stands for the whole make. */
export type MakeModelSelection = ReadonlyMap<string, readonly string[]>;

const HAS_CAPITALS_OR_BLANKS = /[A-Z\s]/;

/** Searches from outside may hold names in place of slugs. */
const normalizeFacetToken = (token: string): string => {
  const text = token.trim();
  return HAS_CAPITALS_OR_BLANKS.test(text) ? cleanStringForSearch(text) : text.toLocaleLowerCase();
};

export const loadSelection = (value: string): MakeModelSelection =>
  new Map(
    parseMultiFacetedMakeModel(value).map(({ make, models }) => [
      normalizeFacetToken(make),
      models.map(normalizeFacetToken).filter(Boolean),
    ]),
  );

export const writeSelection = (selection: MakeModelSelection): string =>
  [...selection]
    .map(([make, models]) => buildMakeModelSegment(make, models))
    .filter(Boolean)
    .join('|');

export const toggleMake = (selection: MakeModelSelection, make: string): MakeModelSelection => {
  const next = new Map(selection);
  const slug = cleanStringForSearch(make);
  if (!next.delete(slug)) next.set(slug, []);
  return next;
};

/** A make stays when the last of its models goes. */
export const toggleModel = (
  selection: MakeModelSelection,
  make: string,
  model: string,
): MakeModelSelection => {
  const makeSlug = cleanStringForSearch(make);
  const modelSlug = cleanStringForSearch(model);
  const chosen = selection.get(makeSlug) ?? [];
  const others = chosen.filter((other) => other !== modelSlug);
  const isChosen = others.length < chosen.length;
  return new Map(selection).set(makeSlug, isChosen ? others : [...chosen, modelSlug]);
};

/** The chosen makes, or the chosen models, for display. */
export const describeSelection = (value: string, isModel: boolean): string =>
  parseMultiFacetedMakeModel(value)
    .flatMap(({ make, models }) => (isModel ? models : make))
    .map(nameOfSlug)
    .join(', ');
