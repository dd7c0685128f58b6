/*
 * Draws the dialog's title bar: a heading that fills the free width and a close button that hands
 * its press to the caller.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { icons } from '@/shared/components/icons';
import { legacyColors } from '@/theme';

interface Props {
  title?: string;
  onClose: () => void;
}

export const ModalHeader = ({ title, onClose }: Props) => (
  <View testID="image-recognition-modal-header" style={styles.header}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <Pressable
      testID="close-button"
      accessibilityRole="button"
      accessibilityLabel="Close"
      style={styles.close}
      onPress={onClose}
    >
      <icons.CloseButtonIcon size={16} color={legacyColors.color.text} />
    </Pressable>
  </View>
);

/**
 * The 16 wide icon is centred in a 48 wide touch area, which leaves 16 on each side. With the
 * right padding of 4 it therefore ends 20 from the edge of the bar.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 54,
    maxHeight: 78,
    paddingLeft: 16,
    paddingRight: 4,
  },
  title: {
    flex: 1,
    fontFamily: legacyColors.fonts.sfProDisplay,
    fontSize: 18,
    fontWeight: '700',
    color: legacyColors.color.greyText,
  },
  close: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
