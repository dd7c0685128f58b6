/*
 * Draws the checked or the empty radio icon in a padded frame; it handles no presses, and `id`
 * goes into its accessibility label and test ids.
 */
import { StyleSheet, View } from 'react-native';

import { icons } from '../icons';

interface Props {
  enabled?: boolean;
  id?: string;
}

export const RadioBox = ({ enabled, id = 'No Label' }: Props) => (
  <View accessibilityLabel={`${id} Box`} style={styles.frame}>
    {enabled ? (
      <icons.RadioButtonChecked size={18} id={id} testID={`radiobox_touchable_${id}`} />
    ) : (
      <icons.EmptyRadioButton size={18} id={id} testID={`empty_radiobox_touchable_${id}`} />
    )}
  </View>
);

const styles = StyleSheet.create({ frame: { paddingVertical: 8, paddingRight: 15 } });
