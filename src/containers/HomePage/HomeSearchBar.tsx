/*
 * Lays out a search field button in a row, with a camera button beside it while NLP search is off.
 * It keeps no state: the term and both handlers come from the caller.
 */
import { StyleSheet, View } from 'react-native';

import { ImageRecognitionButton } from '@/containers/ImageSearch/ImageRecognitionButton';
import { SearchFieldButton } from '@/containers/SearchModal/SearchFieldButton';
import { useNLPSearchFlag } from '@/utils/remoteConfig';

interface Props {
  searchTerm: string;
  onPress: () => void;
  /** Without it there is no camera. */
  onPressImageRecognition?: () => void;
  testID?: string;
}

/** A field that only looks like one, and the camera. */
export const HomeSearchBar = ({
  searchTerm,
  onPress,
  onPressImageRecognition,
  testID = 'home_search_bar',
}: Props) => {
  const { isNLPSearchEnabled } = useNLPSearchFlag();

  // The field button gets the camera handler in both modes; only the separate button depends on
  // the flag.
  return (
    <View style={styles.row}>
      <SearchFieldButton
        testID={testID}
        searchTerm={searchTerm}
        onPress={onPress}
        onPressImageRecognition={onPressImageRecognition}
        style={styles.press}
      />
      {!isNLPSearchEnabled && onPressImageRecognition && (
        <ImageRecognitionButton onPress={onPressImageRecognition} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  press: { flex: 1 },
});
