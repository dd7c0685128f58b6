/*
 * Draws the heading of a login page with a single way out of it. The page's configuration decides
 * which: a back button to the left of the title, or a close button to its right when the back
 * button is hidden. Both just call the owner, which holds the page history.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { CloseButton } from '@/components/buttons/CloseButton';
import { icons } from '@/components/icons';
import { Text } from '@/components/texts/Text';
import { legacyColors } from '@/theme';

import type { LoginPageConfig } from './pages';

interface Props {
  /**
   * Typed from the page table, so the table's entries can be passed in as they are.
   */
  content: LoginPageConfig['message'];
  handleBackPress: () => void;
  handleClose: () => void;
}

export const Message = ({
  content: { title, subtitle, hideBackButton = false },
  handleBackPress,
  handleClose,
}: Props) => (
  <View style={styles.message}>
    <View style={styles.row}>
      {!hideBackButton && (
        <TouchableOpacity
          testID="back-login-modal-button"
          accessibilityRole="button"
          accessibilityLabel="Back"
          hitSlop={20}
          onPress={handleBackPress}
        >
          <icons.BackButtonIcon size={18} color={legacyColors.color.black} />
        </TouchableOpacity>
      )}
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {hideBackButton && (
        <CloseButton
          testID="close-login-modal-button"
          color={legacyColors.textInput.color}
          onClose={handleClose}
        />
      )}
    </View>
    {Boolean(subtitle) && <Text style={styles.subtitle}>{subtitle}</Text>}
  </View>
);

/**
 * The title takes the free width, which keeps the close button at the right edge.
 */
const styles = StyleSheet.create({
  message: { gap: 10, marginBottom: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, fontSize: 20, fontWeight: '600' },
  subtitle: { fontSize: 16, lineHeight: 22, fontWeight: '500' },
});
