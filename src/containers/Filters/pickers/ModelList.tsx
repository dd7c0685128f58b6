/*
 * Lists makes as sections and, inside them, their models as rows to tick. The applied value
 * decides which makes appear, the search text which models, and the current selection which rows
 * are ticked. No choice is stored here: a press goes to onToggle, and the parent hands back a new
 * selection.
 */
import { useMemo } from 'react';
import { FlatList } from 'react-native';

import { Expansion } from '@/components/layout/Expansion';
import { NoRows } from '@/components/pickers/CheckList';
import { ItemRow } from '@/components/pickers/ItemRow';
import type { MakeModelFacet } from '@/queries/facets';
import { cleanStringForSearch } from '@/utils/search/makeModel';

import { loadSelection, type MakeModelSelection } from './makeModelSelection';
import { useTypeAhead } from './useTypeAhead';

const ROWS_AT_ONCE = 20;

interface Props {
  makes: readonly MakeModelFacet[];
  /** The applied choice: where it names makes, only theirs are listed. */
  value: string;
  filter: string;
  /**
   * Looked up by the slug of a make, and holds the slugs of its ticked models.
   */
  selected: MakeModelSelection;
  /**
   * The make is passed by its display name, not as a slug.
   */
  onToggle: (make: string, model: string) => void;
}

/**
 * Compares code units, so capitals come before small letters: 'Z' sorts ahead of 'a'.
 */
const byName = (a: MakeModelFacet, b: MakeModelFacet) =>
  a.value < b.value ? -1 : Number(a.value > b.value);

/** The models of each make, in a section that opens. */
export const ModelList = ({ makes, value, filter, selected, onToggle }: Props) => {
  const { typeAheadSearch } = useTypeAhead<{ value: string }>();
  // Names are compared as slugs: with '["sea-ray"]' applied, 'Sea Ray' alone is listed. If no make
  // matches, the list falls back to all of them, copied first because sort would reorder the
  // caller's array. Reading the applied value instead of the ticks keeps the sections in place
  // while models are ticked.
  const listed = useMemo(() => {
    const chosen = loadSelection(value);
    const ofChosen = makes.filter((make) => chosen.has(cleanStringForSearch(make.value)));
    return (ofChosen.length > 0 ? ofChosen : [...makes]).sort(byName);
  }, [makes, value]);
  // A make without models skips the search and ends up with the "N/A" row. The search narrows
  // models only; a section stays even when none of its models match.
  const modelsOf = ({ model = [] }: MakeModelFacet) =>
    model.length > 0
      ? typeAheadSearch({
          typeAheadString: filter,
          searchableArray: model,
          searchFieldName: 'value',
        })
      : model;

  // Through extraData the lists learn that their rows also depend on the filter and the ticks,
  // which are not part of data.
  return (
    <FlatList
      data={listed}
      extraData={[filter, selected]}
      keyExtractor={(make) => make.value}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      renderItem={({ item }) => (
        <Expansion title={`${item.value} Models`}>
          <FlatList
            data={modelsOf(item)}
            extraData={selected}
            initialNumToRender={ROWS_AT_ONCE}
            keyExtractor={(model) => model.value}
            keyboardShouldPersistTaps="handled"
            ListEmptyComponent={<NoRows text="N/A" />}
            renderItem={({ item: model }) => (
              <ItemRow
                item={model.value}
                label={model.value}
                enabled={Boolean(
                  selected
                    .get(cleanStringForSearch(item.value))
                    ?.includes(cleanStringForSearch(model.value)),
                )}
                toggleCheckbox={(name) => onToggle(item.value, name)}
              />
            )}
          />
        </Expansion>
      )}
    />
  );
};
