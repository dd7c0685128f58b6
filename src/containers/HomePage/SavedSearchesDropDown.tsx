/*
 * Draws a labelled field that opens a modal with the user's saved searches. It gathers what the
 * modal needs: the searches from a query, the boat types and the distance unit from the store, and
 * the bound action that runs a search. Only the open state is kept here.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { DropDownTitle } from '@/containers/Filters/pickers/DropDownTitle';
import { useSavedSearches } from '@/queries/savedSearches';
import { icons } from '@/shared/components/icons';
import { snakeCase } from '@/shared/lib/snakeCase';
import { executeSavedSearch } from '@/shared/slices/search';
import { useActions, useAppSelector } from '@/store/hooks';
import { legacyColors } from '@/theme';

import { SavedSearchesModal } from './SavedSearchesModal';

/**
 * Used for the testID, the accessibility label, the upper-case title and the text of the field, so
 * changing it changes the testID too.
 */
const LABEL = 'Saved Search';

/** Opens the list of saved searches; the one that is chosen there is run. */
export const SavedSearchesDropDown = () => {
  // Until the query has data the modal gets an empty list.
  const { data: savedSearches = [] } = useSavedSearches();
  const typesMap = useAppSelector(({ types }) => types.data);
  const distanceUnit = useAppSelector(({ settings }) => settings.settings.distance);
  const [isVisible, setIsVisible] = useState(false);
  // Opens from the field and closes from the modal. It flips the value of the current render, so
  // two calls before the next render count as one.
  const toggle = () => setIsVisible(!isVisible);

  return (
    <>
      <TouchableOpacity
        testID={`${snakeCase(LABEL)}_button`}
        accessibilityRole="button"
        accessibilityLabel={`${LABEL} Button`}
        activeOpacity={0.6}
        onPress={toggle}
        style={styles.field}
      >
        <DropDownTitle>{LABEL.toUpperCase()}</DropDownTitle>
        <View style={styles.content}>
          <Text style={styles.text}>{LABEL}</Text>
          <icons.DownArrowIcon size={24} />
        </View>
      </TouchableOpacity>
      <SavedSearchesModal
        isVisible={isVisible}
        typesMap={typesMap}
        savedSearches={savedSearches}
        distanceUnit={distanceUnit}
        onClose={toggle}
        executeSavedSearch={useActions(executeSavedSearch)}
      />
    </>
  );
};

const styles = StyleSheet.create({
  field: { alignSelf: 'stretch', marginHorizontal: 12, marginBottom: 16 },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: legacyColors.accent,
  },
  text: {
    color: legacyColors.font.placeHolder,
    fontFamily: legacyColors.title.family,
    fontSize: 16,
  },
});
