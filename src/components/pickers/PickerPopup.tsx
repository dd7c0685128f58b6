/*
 * Frames a picker as a sliding full-screen modal: a title with a "Clear" button, the caller's
 * content, and a footer with "Cancel" and "Apply". It keeps no selection and does not close
 * itself. The buttons only call their callbacks, and the parent ends the popup by setting
 * `visible` to false.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FooterButtonBar } from '@/components/buttons/FooterButtonBar';
import { BUTTONS_VARIANTS } from '@/components/buttons/tapButtonVariants';
import { OptimisedModal } from '@/components/sheets/OptimisedModal';
import { Text } from '@/components/texts/Text';
import { AboveKeyboard } from '@/platform/keyboard';
import { useStyles, type Theme } from '@/theme';

interface Props {
  visible: boolean;
  title: string;
  /**
   * Pressing "Clear" leaves the popup open; emptying the pending choice is up to the parent.
   */
  onClear: () => void;
  onCancel: () => void;
  onApply: () => void;
  /** The system's back key: "Cancel" unless given. */
  onBack?: () => void;
  /**
   * Runs once the modal is on screen, which is the moment to focus a search box among the
   * children.
   */
  onShow?: () => void;
  testID?: string;
  clearTestID?: string;
  /** The search row and the list. */
  children: ReactNode;
}

/** The full-screen list of a picker. Nothing is chosen before "Apply". */
export const PickerPopup = ({
  visible,
  title,
  onClear,
  onCancel,
  onApply,
  onBack = onCancel,
  onShow,
  testID = 'dropdown_modal',
  clearTestID,
  children,
}: Props) => {
  const styles = useStyles(createStyles);
  // The modal covers the whole screen, so the insets become padding here; without them the header
  // could lie under the status bar and the footer under the home indicator.
  const { top, bottom } = useSafeAreaInsets();

  return (
    <OptimisedModal
      testID={testID}
      visible={visible}
      animationType="slide"
      onShow={onShow}
      onRequestClose={onBack}
    >
      <AboveKeyboard style={styles.page}>
        <View style={[styles.body, { paddingTop: top, paddingBottom: bottom }]}>
          <View style={styles.header}>
            <Text role="heading" numberOfLines={1} style={styles.title}>
              {title}
            </Text>
            <TouchableOpacity
              testID={clearTestID}
              accessibilityRole="button"
              hitSlop={12}
              onPress={onClear}
            >
              <Text style={styles.clear}>Clear</Text>
            </TouchableOpacity>
          </View>
          <View style={styles.body}>{children}</View>
          <FooterButtonBar
            buttonList={[
              {
                text: 'Cancel',
                testID: 'cancel_filter_button',
                variant: BUTTONS_VARIANTS.tertiary,
                handlePress: onCancel,
              },
              {
                text: 'Apply',
                testID: 'apply_filter_button',
                handlePress: onApply,
              },
            ]}
          />
        </View>
      </AboveKeyboard>
    </OptimisedModal>
  );
};

/**
 * `flexShrink` together with the one-line limit cuts off a long title rather than pushing "Clear"
 * out of the row. `body` is used twice: for everything inside the insets, and for the children,
 * which take the height that header and footer leave over.
 */
const createStyles = ({ colors, typography, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.basic.surface.primary },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.md,
      minHeight: 56,
      paddingHorizontal: spacing.s12,
    },
    title: { ...typography.pageTitle, flexShrink: 1, color: colors.basic.text.primary },
    clear: { ...typography.titleMedium, color: colors.link.text.default },
    body: { flex: 1 },
  });
