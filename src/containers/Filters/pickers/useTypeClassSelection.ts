import isEqual from 'fast-deep-equal';
import { useState } from 'react';

import {
  typesAndClassesLoader,
  typesAndClassesParser,
  type TypeClassSection,
  type TypeClassSelection,
} from '@/utils/search/typeClass';

/** Sections that are chosen as a whole. */
type SectionMarks = Record<string, boolean>;

const PWC = 'pwc';

const chosenCount = (entries: Record<string, boolean> = {}) =>
  Object.values(entries).filter(Boolean).length;

/** The classes that are ticked, until they are applied or dropped. */
export const useTypeClassSelection = (options: readonly TypeClassSection[], value: string) => {
  const load = () => ({
    options,
    value,
    selection: typesAndClassesLoader(options, value),
    marks: {} as SectionMarks,
  });
  const [loaded, setLoaded] = useState(load);
  const [saved, setSaved] = useState(loaded.selection);
  const [searchText, setSearchText] = useState('');
  if (loaded.options !== options || loaded.value !== value) {
    const next = load();
    setLoaded(next);
    setSaved(next.selection);
  }
  const { selection, marks } = loaded;

  const change = (next: { selection?: TypeClassSelection; marks?: SectionMarks }) =>
    setLoaded((current) => ({ ...current, ...next }));

  /**
   * During a search, ticking the last class does not select the whole section: that would disable
   * its rows, and the user could not undo the tick.
   */
  const isWhole = ({ section = '', data }: TypeClassSection): boolean =>
    section !== PWC &&
    (marks[section] ||
      (searchText.trim() === '' && chosenCount(selection[section]) === data.length));

  const currentMarks = (): SectionMarks =>
    Object.fromEntries(options.map((section) => [section.section ?? '', isWhole(section)]));

  return {
    searchText,
    changeSearchText: (text: string) => {
      change({ marks: currentMarks() });
      setSearchText(text);
    },
    hasAllRow: ({ section }: TypeClassSection) => section !== PWC,
    isWhole,
    isChosen: (section: string, slug: string) => selection[section]?.[slug] === true,
    toggleItem: (section: string, slug: string) =>
      change({
        selection: {
          ...selection,
          [section]: { ...selection[section], [slug]: !selection[section]?.[slug] },
        },
      }),
    toggleAllItems: (group: TypeClassSection) => {
      const { section = '' } = group;
      const mark = !isWhole(group);
      const entries = Object.keys(selection[section] ?? {}).map((slug) => [slug, mark]);
      change({
        selection: { ...selection, [section]: Object.fromEntries(entries) },
        marks: { ...currentMarks(), [section]: mark },
      });
    },
    clear: () => {
      change({ selection: typesAndClassesLoader(options, ''), marks: {} });
      setSearchText('');
    },
    restore: () => change({ selection: saved, marks: {} }),
    /** The choice as the search holds it: the former text if that ticks the same. */
    save: (): string => {
      setSaved(selection);
      const text = typesAndClassesParser(selection);
      const ticksOf = (choice: string) => typesAndClassesLoader(options, choice);
      return isEqual(ticksOf(text), ticksOf(value)) ? value : text;
    },
  };
};
