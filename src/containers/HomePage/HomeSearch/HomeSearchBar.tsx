/*
 * Draws a search bar that hands a tap to its caller instead of taking text. A pressable wraps a
 * read-only field, whose placeholder, icon and colours come from shared hooks, while the term and
 * the handlers come from the caller. The camera sits inside the field while NLP search is on and
 * beside it otherwise.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { SearchField } from '@/containers/Filters/SearchField';
import { ImageRecognitionButton, InfieldCameraButton } from '@/containers/ImageSearch';
import {
  useSearchColors,
  useSearchLeftIcon,
  useSearchPlaceholder,
} from '@/containers/SearchFieldLook';
import { useNLPSearchFlag } from '@/utils/remoteConfig';

interface Props {
  /**
   * May be empty; the placeholder then also serves as the accessibility label.
   */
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
  const placeholder = useSearchPlaceholder();
  const leftIcon = useSearchLeftIcon();
  const fieldColors = useSearchColors();

  // The field is not editable and hides its caret, so a tap is left to the pressable and brings up
  // no keyboard.
  return (
    <View style={styles.row}>
      <Pressable
        testID="search_input_pressable"
        accessibilityRole="search"
        accessibilityLabel={searchTerm || placeholder}
        onPress={onPress}
        style={styles.press}
      >
        <SearchField
          testID={testID}
          value={searchTerm}
          placeholder={placeholder}
          editable={false}
          caretHidden
          leftAccessory={leftIcon}
          rightAccessory={
            isNLPSearchEnabled &&
            onPressImageRecognition && (
              <InfieldCameraButton onPress={onPressImageRecognition} style={styles.camera} />
            )
          }
          {...fieldColors}
        />
      </Pressable>
      {!isNLPSearchEnabled && onPressImageRecognition && (
        <ImageRecognitionButton onPress={onPressImageRecognition} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  press: { flex: 1 },
  camera: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
