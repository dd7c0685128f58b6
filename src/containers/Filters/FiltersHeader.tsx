import type { PropsWithChildren } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { useStyles, type Theme } from '@/theme';

type ActionProps = PropsWithChildren<{
  testID?: string;
  onPress: () => void;
  accessibilityLabel?: string;
}>;

/** The bar at the top of a filter screen: an action at each end, the title between them. */
export const Header = ({ children }: PropsWithChildren) => (
  <View style={useStyles(createStyles).bar}>{children}</View>
);

const Action = ({ side, ...action }: ActionProps & { side: 'left' | 'right' }) => {
  const styles = useStyles(createStyles);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...action}
      style={[styles.action, styles[side]]}
    />
  );
};

Header.LeftAction = function LeftAction(action: ActionProps) {
  return <Action testID="HeaderLeftAction" {...action} side="left" />;
};

Header.RightAction = function RightAction(action: ActionProps) {
  return <Action testID="HeaderRightAction" {...action} side="right" />;
};

Header.ActionText = function ActionText({ text }: { text: string }) {
  return <Text style={useStyles(createStyles).actionText}>{text}</Text>;
};

Header.Title = function HeaderTitle({ text }: { text: string }) {
  return (
    <Text
      role="heading"
      accessibilityLabel="Filters Text"
      numberOfLines={1}
      style={useStyles(createStyles).title}
    >
      {text}
    </Text>
  );
};

const ACTION_WIDTH = 100;

const createStyles = ({ colors, typography, spacing }: Theme) =>
  StyleSheet.create({
    bar: {
      zIndex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      height: 50,
      backgroundColor: colors.basic.surface.primary,
      boxShadow: '0 2px 4px rgba(0, 0, 0, 0.15)',
    },
    action: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      width: ACTION_WIDTH,
      justifyContent: 'center',
      paddingHorizontal: spacing.md,
    },
    left: { left: 0, alignItems: 'flex-start' },
    right: { right: 0, alignItems: 'flex-end' },
    actionText: {
      ...typography.bodyDefault,
      textAlign: 'right',
      color: colors.link.text.default,
    },
    title: {
      ...typography.pageTitle,
      marginHorizontal: ACTION_WIDTH,
      color: colors.basic.text.primary,
    },
  });
