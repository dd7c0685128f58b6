/*
 * Builds the success, info and error notices from one template and maps each toast type to its
 * component and test ID. `genericMessage` fixes the icon and frame of a kind, and
 * `MessageTemplate` does the drawing. `ToastCard` looks up `messages` by the type of a toast.
 */
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View, type TextProps, type ViewProps, type ViewStyle } from 'react-native';

import { ToastTypes, type ToastType } from '@/lib/toast';
import { legacyColors } from '@/theme';

import { icons, type IconProps } from '../icons';
import { Text } from '../texts/Text';

interface MessageTemplateProps {
  message: string;
  /**
   * Replaces the kind's own icon when passed to one of the generic messages.
   */
  icon?: ReactNode;
  testID?: string;
  containerStyles?: ViewProps['style'];
  textStyles?: TextProps['style'];
}

const MessageTemplate = ({
  message,
  icon,
  testID,
  containerStyles,
  textStyles,
}: MessageTemplateProps) => (
  <View testID={testID} role="alert" style={[styles.row, containerStyles]}>
    {icon}
    <Text accessibilityLiveRegion="polite" style={[styles.message, textStyles]}>
      {message}
    </Text>
  </View>
);

/**
 * Call it at module level, as below: a call during render would create a new component type each
 * time, and React would remount the notice. The props are spread last, so the caller's win;
 * `containerStyles` then replaces the whole array, frame included, instead of adding to it.
 */
const genericMessage = (Icon: ComponentType<IconProps>, frame: ViewStyle) => {
  const GenericMessage = (props: MessageTemplateProps) => (
    <MessageTemplate
      icon={<Icon width={16} height={16} />}
      containerStyles={[styles.container, frame]}
      textStyles={styles.text}
      {...props}
    />
  );
  return GenericMessage;
};

export const GenericSuccessMessage = genericMessage(icons.CheckMarkIcon, {
  borderColor: legacyColors.color.success,
  backgroundColor: '#EEF4F2',
  borderRadius: 4,
});
export const GenericInfoMessage = genericMessage(icons.InfoIcon, {
  borderColor: legacyColors.color.secondary,
  backgroundColor: legacyColors.card,
  borderRadius: 6,
});
export const GenericErrorMessage = genericMessage(icons.WarningIcon, {
  borderColor: '#FB0000',
  backgroundColor: legacyColors.card,
  borderRadius: 6,
});

/**
 * The `Record` type demands an entry for each `ToastType`, so a new type without one does not
 * compile. The tests of the toast host look for 'error_toast'.
 */
export const messages: Record<
  ToastType,
  { Message: ComponentType<MessageTemplateProps>; testID: string }
> = {
  [ToastTypes.GENERIC_SUCCESS]: { Message: GenericSuccessMessage, testID: 'success_toast' },
  [ToastTypes.GENERIC_INFO]: { Message: GenericInfoMessage, testID: 'info_toast' },
  [ToastTypes.GENERIC_ERROR]: { Message: GenericErrorMessage, testID: 'error_toast' },
};

/**
 * `flex: 1` gives the text the width left beside the icon, so long messages wrap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  message: { flex: 1 },
  container: {
    padding: 12,
    borderWidth: 1,
    boxShadow: '0 7px 18px rgba(0, 0, 0, 0.24)',
  },
  text: {
    fontSize: 14,
    lineHeight: 16,
    fontWeight: '400',
  },
});
