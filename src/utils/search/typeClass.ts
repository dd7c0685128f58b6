/*
 * Translates the choice of boat types and classes between search text, checklist and labels. In
 * the text, `["power"]` is a whole type and `["power",["power-center"]]` names single classes,
 * with segments joined by `|`. Facets become sections, `typesAndClassesLoader` marks the chosen
 * classes in them, and `typesAndClassesParser` writes the marks back as text. Grouping relies on
 * the part of a slug before its first hyphen being its type.
 */
import { capitalize } from '@/lib/capitalize';
import { parseSegments, writeSegment } from './segments';

export {
  getMakesFromMultiFacetedMakeModel as cleanMakes,
  getModelsFromMultiFacetedMakeModel as cleanModels,
} from './makeModel';

/** One entry of a browse-by-type list: a whole type, or some classes. */
export type BrowseTypeEntry = {
  id?: string | number;
  name: string;
  query: { type?: string; classes?: readonly string[] };
};

export type ClassFacet = { value: string; name: string; heading: string };

/**
 * The section is undefined when the facet's heading is not a key of `SECTIONS`.
 */
export type TypeClassOption = ClassFacet & { section: string | undefined };

/**
 * The heading here is the short one, such as `Power`, while each option in `data` keeps the
 * facet's own `Power Boats`.
 */
export type TypeClassSection = {
  heading: string | undefined;
  section: string | undefined;
  data: TypeClassOption[];
};

/** Per section: whether select-all was used, then each class slug. */
export type TypeClassSelection = Record<string, Record<string, boolean>>;

type Text = string | null | undefined;

/**
 * Serves both as the key of the select-all row and as the name of the segment written for it.
 */
const ALL = 'all';
const MAX_ANALYTICS_LENGTH = 100;

/**
 * Keys must equal the facet headings exactly, because they are looked up as they arrive.
 */
const SECTIONS = new Map([
  ['Power Boats', { section: 'power', heading: 'Power' }],
  ['PWCs', { section: 'pwc', heading: 'Personal Watercraft' }],
  ['Sailboats', { section: 'sail', heading: 'Sail' }],
  ['Small Boats', { section: 'small', heading: 'Small Boats' }],
]);
/**
 * What `cleanClasses` discards once brackets and quotes are gone. A new section needs its slug
 * here too, or a whole type would be reported as a class.
 */
const WORDS_WITHOUT_CLASS = new Set(['', ALL, 'power', 'pwc', 'sail', 'small']);

/**
 * `power-center` gives `power`; a slug without a hyphen is its own type.
 */
const typeOf = (slug: string): string => slug.split('-', 1)[0] ?? '';

/** One segment for each type, in order of first appearance; a slug can be a whole type. */
const writeByType = (slugs: readonly string[]): string => {
  const types = new Map<string, string[]>();
  for (const slug of slugs) {
    const type = typeOf(slug);
    const classes = types.get(type) ?? [];
    // A slug equal to its type adds no member, so `power` alone is written as `["power"]`. The
    // select-all key is exempt and becomes `["all",["all"]]`.
    types.set(type, slug === type && slug !== ALL ? classes : [...classes, slug]);
  }
  return [...types].map(([type, classes]) => writeSegment(type, classes)).join('|');
};

export const makeMultiFacetedTypeClassQuery = ({
  query,
}: {
  query: BrowseTypeEntry['query'];
}): string => (query.type ? writeSegment(query.type) : writeByType(query.classes ?? []));

/** The checklist's sections, from the class facets of a search answer. */
export const makeTypeAndClassOptions = (
  facets: readonly ClassFacet[] | null | undefined,
): TypeClassSection[] => {
  // Keyed by the facet's heading, not the section, so two unknown headings stay separate. Sections
  // keep the order in which their headings first appear.
  const sections = new Map<string, TypeClassSection>();
  for (const { value, name, heading } of facets ?? []) {
    const known = SECTIONS.get(heading);
    const section = sections.get(heading) ?? {
      heading: known?.heading,
      section: known?.section,
      data: [],
    };
    section.data.push({ value, name, heading, section: known?.section });
    sections.set(heading, section);
  }
  for (const { data } of sections.values()) {
    // Compares by character code, so capitals come before small letters. The sort works in place
    // on arrays made here, not on the caller's facets.
    data.sort((a, b) => (a.name < b.name ? -1 : Number(a.name > b.name)));
  }
  return [...sections.values()];
};

/** The types chosen whole and the classes chosen one by one. */
const readChoice = (text: Text): { types: Set<unknown>; classes: Set<unknown> } => {
  // The members come from parsed JSON and are not checked, hence sets of unknown.
  const types = new Set<unknown>();
  const classes = new Set<unknown>();
  for (const segment of parseSegments(text)) {
    const [type, members] = segment;
    // The length decides: one element is a whole type, and more need a list in second place.
    // `["power",[]]` therefore chooses nothing.
    if (segment.length === 1) types.add(type);
    else if (Array.isArray(members)) members.forEach((slug) => classes.add(slug));
  }
  return { types, classes };
};

/**
 * The way back from section to facet heading, for classes that have no facet to supply it.
 */
const HEADINGS = new Map([...SECTIONS].map(([heading, { section }]) => [section, heading]));
/**
 * Its prefix is `power`, yet it belongs under the PWCs heading, so `withChosenClasses` treats it
 * apart.
 */
const PWC = 'power-pwc';

/** The class facets, plus any selected classes that they lack because no boat matches. */
export const withChosenClasses = (
  classes: readonly ClassFacet[] = [],
  text: Text,
): ClassFacet[] => {
  const { types, classes: chosen } = readChoice(text);
  // A whole type counts as offered as soon as one facet class belongs to it.
  const isOffered = (slug: unknown) =>
    classes.some(({ value }) => value === slug || typeOf(value) === slug);
  const missing = [...types, ...chosen].filter((slug) => slug !== ALL && !isOffered(slug));
  // Added entries are named from the slug after its first hyphen, so `power-center` becomes
  // `Center`. A slug without a hyphen is used whole, and an unknown type gets an empty heading.
  return [
    ...classes,
    ...missing.map(String).map((value) => ({
      value,
      name: getBoatTypeDisplayName(value.slice(value.indexOf('-') + 1)),
      heading: HEADINGS.get(value === PWC ? 'pwc' : typeOf(value)) ?? '',
    })),
  ];
};

export const typesAndClassesLoader = (
  sections: readonly TypeClassSection[],
  text: Text,
): TypeClassSelection => {
  const { types, classes } = readChoice(text);
  const selection: TypeClassSelection = {};
  for (const { section = '', data } of sections) {
    // Sections without a known name share the empty key, so an entry made earlier is extended, not
    // replaced. Select-all starts as false whatever the text says.
    const chosen = (selection[section] ??= { [ALL]: false });
    for (const { value } of data) chosen[value] = classes.has(value) || types.has(typeOf(value));
  }
  return selection;
};

/**
 * The select-all key is returned too when it is true.
 */
const chosenKeys = (entries: Record<string, boolean>): string[] =>
  Object.keys(entries).filter((key) => entries[key] === true);

export const typesAndClassesParser = (selection: TypeClassSelection): string =>
  writeByType(Object.values(selection).flatMap(chosenKeys));

/** JSON list of the sections that hold a selection. */
export const getTypes = (selection: TypeClassSelection | null | undefined): string =>
  JSON.stringify(
    Object.entries(selection ?? {}).flatMap(([section, entries]) =>
      chosenKeys(entries).length > 0 ? section : [],
    ),
  );

/** Like `getTypes`, but from a search's type and class text; for analytics. */
export const getTypesOfSearch = (
  facets: readonly ClassFacet[] | undefined,
  text: Text = '',
): string => getTypes(typesAndClassesLoader(makeTypeAndClassOptions(facets), text));

/** The facet headings that the choice touches. */
export const getSelectedTypesLabels = (
  sections: readonly TypeClassSection[],
  text: Text,
): string => {
  if (!text) return '';
  const { types, classes } = readChoice(text);
  const chosen = sections
    .flatMap(({ data }) => data)
    .filter(({ value }) => classes.has(value) || types.has(typeOf(value) || value));
  // Several classes under one heading give it once, in the order of the sections.
  return [...new Set(chosen.map(({ heading }) => heading))].join(', ');
};

/** The names of what is chosen. */
export const getTypeAndClassNames = (
  sections: readonly TypeClassSection[],
  text: Text,
): string[] => {
  const types = new Set<string>();
  const classes = new Set<unknown>();
  for (const [first, members] of parseSegments(text)) {
    if (typeof first !== 'string') continue;
    // Unlike `readChoice`, this takes a lone hyphenated name as a class and a name with an empty
    // list as a whole type.
    if (Array.isArray(members) && members.length > 0) members.forEach((slug) => classes.add(slug));
    else if (first.includes('-')) classes.add(first);
    else types.add(first);
  }
  // Whole types come before classes, both in section order. Equal names merge, so the chip counts
  // distinct names, and a slug missing from the sections adds none.
  const names = new Set([
    ...sections.flatMap(({ section, heading }) =>
      section && heading && types.has(section) ? heading : [],
    ),
    ...sections.flatMap(({ data }) =>
      data.flatMap(({ value, name }) => (classes.has(value) ? name : [])),
    ),
  ]);
  return [...names];
};

export const getTypeAndClassChipLabel = (
  sections: readonly TypeClassSection[],
  text: Text,
): string => {
  const names = getTypeAndClassNames(sections, text);
  // With exactly one name the chip shows it; with none it falls back to `Types`.
  return names.length > 1 ? `Types (${names.length})` : (names[0] ?? 'Types');
};

/** The class slugs for analytics; whole types contribute nothing. */
export const cleanClasses = (text: Text): string[] => [
  ...new Set(
    (text || '')
      .split(/[|,]/)
      .map((piece) => piece.replace(/[[\]"]/g, ''))
      .filter((word) => !WORDS_WITHOUT_CLASS.has(word)),
  ),
];

/** Joined by commas; what would pass the limit of analytics values is dropped from the end. */
export const convertArrayToStringWithLimit = (items: readonly string[] | null | undefined) => {
  // A copy, because the loop below removes items and the caller's list must keep them.
  const kept = [...(items ?? [])];
  // The commas count towards the limit. A first item that is too long by itself leaves an empty
  // string, which ends the loop.
  while (kept.join(',').length > MAX_ANALYTICS_LENGTH) kept.pop();
  return kept.join(',');
};

export const getBoatTypeDisplayName = (slug: Text): string =>
  (slug || '').split('-').map(capitalize).join(' ');

export const getClassDisplayName = (
  slug: Text,
  classes?: readonly { id: string; name?: string }[] | null,
): string => {
  if (!slug) return '';
  // An empty name falls back to the slug's words, just as a missing class does.
  return classes?.find(({ id }) => id === slug)?.name || getBoatTypeDisplayName(slug);
};
