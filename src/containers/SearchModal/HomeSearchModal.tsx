import { SearchPanel, type SearchPanelProps } from './SearchPanel';

/** Where a search begins: by a make, a type, a saved search or a sentence. */
export const HomeSearchModal = ({ visible, ...panel }: SearchPanelProps & { visible: boolean }) =>
  visible ? <SearchPanel {...panel} /> : null;
