/*
 * Shows what a saved search filters by, above a row for editing it and a row for deleting it. The
 * record's entries are loaded by a hook and joined into one text, which can be expanded. Closing,
 * editing and deleting each send an analytics report first and then call the matching callback, so
 * the actual work is the caller's.
 */
import { StyleSheet, View } from 'react-native';

import { icons } from '@/components/icons';
import { BottomTabOverlay } from '@/components/sheets/BottomTabOverlay';
import { TextSpan } from '@/components/texts/Text';
import { useSavedSearchEntries, type SavedSearchRecord } from '@/queries/savedSearches';
import { useStyles, type Theme } from '@/theme';
import { ACTION_LABEL, ACTION_TYPE } from '@/utils/analytics';
import { reportListAction } from '@/utils/analytics/reportListAction';
import { stringifySavedSearchEntries } from '@/utils/search/savedSearchCriteria';

import { InlineExpandableText } from './InlineExpandableText';
import { ModalActionButton } from './ModalActionButton';

interface Props {
  /**
   * With null nothing is drawn, though the hooks still run.
   */
  selectedSearch: SavedSearchRecord | null;
  onClose: () => void;
  onViewResults: () => void;
  /**
   * Called with the id of the selected search; nothing is removed in this component.
   */
  onDelete: (id: string) => void;
}

/**
 * Stands in for the record while none is selected. Being a module constant, it is the same object
 * on each render.
 */
const NO_SEARCH = { search: { path: '' } };

/**
 * Passed as `onExpand`, so it reports the expanding of the criteria text.
 */
const reportViewMore = () =>
  reportListAction(ACTION_TYPE.VIEW_MORE_SAVED_SEARCH_FILTERS, ACTION_LABEL.VIEW_MORE);

/** What a saved search asks for, and what can be done with it. */
export const SavedSearchBottomEdit = ({
  selectedSearch,
  onClose,
  onViewResults,
  onDelete,
}: Props) => {
  const styles = useStyles(createStyles);
  // Must stay above the early return: React needs the same hooks in the same order on each render,
  // even when there is no search. The text is also the key of the expandable text below, so other
  // criteria mount it afresh instead of reusing the state of the previous ones.
  const criteria = stringifySavedSearchEntries(useSavedSearchEntries(selectedSearch ?? NO_SEARCH));

  // From here on the record is known to be present, which the name in the header and the id for
  // deletion rely on.
  if (!selectedSearch) return null;
  return (
    <BottomTabOverlay
      headerTitle={selectedSearch.name}
      headerStyle={styles.header}
      onPressHeaderAction={() => {
        // Reported before `onClose`, which may lead the caller to remove this sheet.
        reportListAction(ACTION_TYPE.CLOSE_MODAL, ACTION_LABEL.CLOSE_SAVED_SEARCH_EDIT_MODAL);
        onClose();
      }}
      isBottomTabFooterVisible={false}
    >
      <View testID="search_edit_component" style={styles.content}>
        <InlineExpandableText
          key={criteria}
          testID="formatted-criteria"
          text={criteria}
          style={styles.criteria}
          prefixText="Filters: "
          prefixComponent={(prefix) => <TextSpan style={styles.prefix}>{prefix}</TextSpan>}
          onExpand={reportViewMore}
        />
        <View>
          <ModalActionButton
            testID="view-results-button"
            title="Edit saved search"
            icon={<icons.EditIcon size={16} testID="edit-icon" />}
            onPress={() => {
              reportListAction(
                ACTION_TYPE.OPEN_SAVED_SEARCH_EDITOR,
                ACTION_LABEL.EDIT_SAVED_SEARCH,
              );
              // The edit row leaves through this callback. It does not call `onClose`, so whether
              // the sheet stays is the caller's decision.
              onViewResults();
            }}
          />
          <ModalActionButton
            testID="delete-button"
            title="Delete saved search"
            icon={<icons.DeleteIcon size={16} />}
            showArrow={false}
            onPress={() => {
              reportListAction(ACTION_TYPE.OPEN_DELETE_SEARCH_MODAL, ACTION_LABEL.DELETE_SEARCH);
              // Like the edit row, this leaves the sheet's visibility to the caller.
              onDelete(selectedSearch.id);
            }}
          />
        </View>
      </View>
    </BottomTabOverlay>
  );
};

const createStyles = ({ colors, typography, spacing }: Theme) =>
  StyleSheet.create({
    // A long name takes more than one line.
    header: { paddingTop: spacing.md, paddingBottom: spacing.s12 },
    content: { gap: spacing.md, paddingHorizontal: spacing.md },
    criteria: { ...typography.smallDefault, lineHeight: 22, color: colors.basic.text.secondary },
    prefix: { fontSize: 16, fontWeight: '600', color: colors.basic.text.primary },
  });
