import { Pressable, StyleSheet, type ViewProps } from 'react-native';

import { SEARCH_FIELD_RADIUS, SearchField } from '@/components/inputs/SearchField';
import { InfieldCameraButton } from '@/containers/ImageSearch/cameraButtons';
import { useNLPSearchFlag } from '@/utils/remoteConfig';

import { useSearchColors, useSearchLeftIcon, useSearchPlaceholder } from './useSearchFieldLook';

interface Props {
  searchTerm: string;
  onPress: () => void;
  /** Adds a camera button to the field when natural-language search is enabled. */
  onPressImageRecognition?: () => void;
  /** Test id of the inner field, not of the button around it. */
  testID?: string;
  style?: ViewProps['style'];
  fieldStyle?: ViewProps['style'];
}

/** A search field that only looks like one: pressing it opens the search. */
export const SearchFieldButton = ({
  searchTerm,
  onPress,
  onPressImageRecognition,
  testID,
  style,
  fieldStyle,
}: Props) => {
  const { isNLPSearchEnabled } = useNLPSearchFlag();
  const placeholder = useSearchPlaceholder();
  const leftIcon = useSearchLeftIcon();
  const fieldColors = useSearchColors();

  return (
    <Pressable
      testID="search_input_pressable"
      accessibilityRole="search"
      accessibilityLabel={searchTerm || placeholder}
      hitSlop={2}
      onPress={onPress}
      style={[styles.press, style]}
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
        style={fieldStyle}
        {...fieldColors}
      />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  // Rounds the browser's keyboard focus ring to match the field.
  press: { borderRadius: SEARCH_FIELD_RADIUS },
  camera: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
