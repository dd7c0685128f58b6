/*
 * Lists the makes alphabetically, narrowed by the typed filter, with the selected ones ticked. An
 * empty list skips the type-ahead search and goes to CheckList as it is.
 */
import { useMemo } from 'react';

import { CheckList } from '@/components/pickers/CheckList';
import { cleanStringForSearch } from '@/utils/search/makeModel';

import type { MakeModelSelection } from './makeModelSelection';
import { useTypeAhead } from './useTypeAhead';

interface Props {
  makes: readonly string[];
  filter: string;
  /**
   * Looked up by the cleaned form of a make, whereas onToggle receives the make as listed.
   */
  selected: MakeModelSelection;
  onToggle: (make: string) => void;
}

export const MakeList = ({ makes, filter, selected, onToggle }: Props) => {
  const listed = useMemo(() => [...makes].sort(), [makes]);
  const { typeAheadSearch } = useTypeAhead(listed);
  return (
    <CheckList
      options={makes.length > 0 ? typeAheadSearch({ typeAheadString: filter }) : makes}
      isChosen={(make) => selected.has(cleanStringForSearch(make))}
      onToggle={onToggle}
    />
  );
};
