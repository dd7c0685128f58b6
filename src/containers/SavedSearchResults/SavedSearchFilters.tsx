/*
 * Edits a stored saved search in a modal. The search is read from the store and turned into filter
 * state, the filter components change that state, and each way out hands its latest value to a
 * handler here. Saving converts it back and passes it to `useUpdateSavedSearch`; viewing does the
 * same and then opens the results. Leaving by the back key or by Cancel compares the state with
 * the stored search first and asks before edits are dropped.
 */
import { StyleSheet } from 'react-native';

import { FiltersModal } from '@/containers/Filters/FiltersModal';
import { SearchButtons } from '@/containers/Filters/SearchButtons';
import { SearchFilters } from '@/containers/Filters/SearchFilters';
import { useFilterContext } from '@/containers/Filters/state/FilterContext';
import {
  initBodyParamFilterFields,
  resolveFilterState,
} from '@/containers/Filters/state/resolveFilterState';
import type { FilterState } from '@/containers/Filters/state/types';
import { useFilterAnalytics } from '@/containers/Filters/useFilterAnalytics';
import { navigate, SCREENS } from '@/navigation';
import { showAlert } from '@/platform/alerts';
import { useBackKey } from '@/platform/backKey';
import { AboveKeyboard } from '@/platform/keyboard';
import type { SearchFacets } from '@/queries/facets';
import { useAppSelector } from '@/store/hooks';
import type { ShownSavedSearch } from '@/store/slices/search';
import {
  ACTION_LABEL,
  ACTION_TYPE,
  logModalAction,
  SEARCH_METHOD,
  SearchMethods,
  SITE_PLACE,
  SOURCE_COMPONENT,
  SOURCE_PAGE,
} from '@/utils/analytics';
import { getTypesOfSearch } from '@/utils/search/typeClass';

import { checkIfSavedSearchNameParamsChanged } from './checkIfSavedSearchNameParamsChanged';
import { useUpdateSavedSearch } from './useUpdateSavedSearch';

/**
 * `discard` runs only from the destructive button; "Keep editing" has no handler and merely closes
 * the alert. As it is not cancelable, a tap beside it on Android does not dismiss it, and one of
 * the two must be chosen.
 */
const askToDiscard = (discard: () => void) =>
  showAlert(
    'Discard changes?',
    'Are you sure you want to discard your changes to this saved search?',
    [
      { text: 'Keep editing', style: 'cancel' },
      { text: 'Discard Changes', style: 'destructive', onPress: discard },
    ],
    { cancelable: false },
  );

const reportCancel = () => {
  // Nobody waits for the log, and a rejection is swallowed, so leaving the editor does not depend
  // on analytics.
  logModalAction({
    type: ACTION_TYPE.CANCEL_DELETE_SAVED_SEARCH,
    label: ACTION_LABEL.CANCEL,
    ...SITE_PLACE.SAVED_SEARCH,
  }).catch(() => {});
};

/** Converts the store's saved search to the filters' state, and the edited state back. */
const useStoredSearch = () => {
  const id = useAppSelector(({ search }) => search.savedSearchId) ?? '';
  const savedSearchName = useAppSelector(({ search }) => search.savedSearchName);
  const queryParams = useAppSelector(({ search }) => search.savedSearchesQueryParams);
  const stored = useAppSelector(({ search }) => search.savedSearchesBodyParams);
  const useCurrentLocation = useAppSelector(({ search }) => search.savedSearchesUseCurrentLocation);
  const lengthUnit = useAppSelector(({ settings }) => settings.settings.length);

  const initialState: FilterState = { ...queryParams, savedSearchName };
  // Takes the name and the location flag out before the rest is resolved, because a
  // `ShownSavedSearch` keeps them beside the query, not in it. If absent they become an empty name
  // and `false`. The stored body params go in with the edited state.
  const read = ({
    savedSearchName: name = '',
    useCurrentLocation: isNearUser = false,
    ...state
  }: FilterState): ShownSavedSearch => {
    const { queryParams: query, bodyParams } = resolveFilterState(state, stored, lengthUnit);
    return { id, name, query, bodyParams, useCurrentLocation: isNearUser };
  };
  // Both sides pass through `read`, so they get the same conversion and the same defaults, and a
  // difference comes from the values, not from their form. The stored body params must first be
  // spread into filter fields, since `read` expects filter state.
  const isChanged = (state: FilterState) => {
    const before = { ...initialState, ...initBodyParamFilterFields(stored), useCurrentLocation };
    return checkIfSavedSearchNameParamsChanged(read(before), read(state));
  };
  return { initialState, read, isChanged };
};

type Analytics = ReturnType<typeof useFilterAnalytics>;

/** Passes the edited search to the back-key handler. A component, to read the filter context. */
const BackKey = ({ onPress }: { onPress: (state: FilterState) => void }) => {
  // The context holds the state as edited so far, whereas `initialState` in `Editor` is what the
  // store has. This component must therefore be rendered inside `SearchFilters`.
  const { currentQueryParams } = useFilterContext();
  useBackKey(() => {
    onPress(currentQueryParams);
    return true;
  });
  return null;
};

interface EditorProps {
  close: () => void;
  analytics: Analytics;
}

const Editor = ({ close, analytics }: EditorProps) => {
  const { initialState, read, isChanged } = useStoredSearch();
  const update = useUpdateSavedSearch();

  // Trims the name only here: "Bay boats " is stored as "Bay boats", though `isChanged` sees the
  // untrimmed one. The stored search is returned so that `view` reports and opens exactly what was
  // saved.
  const save = (state: FilterState) => {
    const search = read(state);
    const named = { ...search, name: search.name.trim() };
    update(named);
    close();
    return named;
  };

  // Saves and closes before it reports and navigates, so the results screen opens on the edited
  // search and the modal no longer lies over it.
  const view = (state: FilterState, facets?: SearchFacets) => {
    const { id, query, useCurrentLocation } = save(state);
    analytics.reportSearchToIterable(query, useCurrentLocation);
    analytics.reportSearchToGA4(query, {
      search_method: SEARCH_METHOD.SAVED_SEARCH,
      source_component: SOURCE_COMPONENT.VIEW_BOATS,
      source_page: SOURCE_PAGE.EDIT_SAVED_SEARCH,
      action_type: ACTION_TYPE.VIEW_BOATS,
      search_type: getTypesOfSearch(facets?.class, query.multiFacetedBoatTypeClass),
    });
    navigate(SCREENS.SAVED_SEARCH_RESULTS, { savedsearchid: String(id) });
  };

  // An unchanged search closes at once. Otherwise `close` is handed to the alert and runs only if
  // the user confirms; no path through here saves.
  const leave = (state: FilterState) => {
    if (isChanged(state)) askToDiscard(close);
    else close();
  };
  // The press itself is logged, whether or not the user then decides to keep editing.
  const cancel = (state: FilterState) => {
    reportCancel();
    leave(state);
  };

  return (
    <SearchFilters initialState={initialState} handleClose={close} handleBack={save} isSavedSearch>
      <AboveKeyboard style={styles.content}>
        <SearchFilters.SavedSearchHeader />
        <SearchFilters.Container>
          <SearchFilters.SavedSearchName />
          <SearchFilters.AllSections />
        </SearchFilters.Container>
      </AboveKeyboard>
      <BackKey onPress={leave} />
      <SearchButtons closeText="Cancel" handleClose={cancel} handleSearch={view} />
    </SearchFilters>
  );
};

interface Props {
  displayModal: boolean;
  handleClose: () => void;
}

/** Renames a saved search and changes its filters. The back arrow saves, other ways out do not. */
export const SavedSearchFilters = ({ displayModal, handleClose }: Props) => {
  const analytics = useFilterAnalytics({ searchMethod: SearchMethods.ApplyFilter });
  // `save` ends here too, so a back navigation is logged when the editor closes after saving as
  // well as when edits are dropped.
  const close = () => {
    analytics.logBackNavigation();
    handleClose();
  };
  return (
    <FiltersModal visible={displayModal}>
      <Editor close={close} analytics={analytics} />
    </FiltersModal>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1 },
});
