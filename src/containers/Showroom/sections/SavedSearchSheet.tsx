/*
 * Opens the saved-search edit sheet for one of two sample searches. A button stores its search and
 * the sheet type; hiding the sheet clears the type but keeps the chosen search.
 */
import { useState } from 'react';

import { TapButton } from '@/components/buttons/TapButton';
import { BottomTabRenderer } from '@/containers/Filters/sheets/BottomTabRenderer';
import type { BottomTabType } from '@/utils/search/chipIds';

import { Section, Specimen } from '../Specimen';

const SHORT = 'condition=used&length=20-40';
const LONG =
  'condition=used&length=20-40&year=2005-2015&price=50000-250000&fuelType=gasoline&engine=outboard' +
  '&numberOfEngines=2&hullMaterial=fiberglass,aluminum&cabins=2&distance=200&zip=33101&sort=price-asc';

/**
 * Gives each sample the same id, so the buttons use the name as React key and names must differ.
 */
const search = (name: string, path: string) => ({
  id: '7',
  type: 'boats' as const,
  name,
  savedDate: '2026-11-02T10:00:00Z',
  search: { path },
});
/**
 * Pairs a path of two criteria with one of twelve. It must not be empty, since the first entry is
 * the initial choice.
 */
const SEARCHES = [
  search('Bay boats', SHORT),
  search('Family boats with two outboards around Miami and the Keys', LONG),
];

export default function SavedSearchSheet() {
  const [sheet, setSheet] = useState<BottomTabType | null>(null);
  const [chosen, setChosen] = useState(SEARCHES[0]!);
  return (
    <Section title="Saved search sheet">
      <Specimen title="With criteria that fit, and with more">
        {SEARCHES.map((saved) => (
          <TapButton
            key={saved.name}
            text={saved.name}
            handlePress={() => {
              // React batches both updates, so the sheet opens with the search just chosen.
              setChosen(saved);
              setSheet('saved_search_edit');
            }}
          />
        ))}
      </Specimen>
      <BottomTabRenderer
        showBottomTab={sheet}
        onHide={() => setSheet(null)}
        selectedSavedSearch={chosen}
      />
    </Section>
  );
}
