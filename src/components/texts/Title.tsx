/*
 * Draws a section header: a title with an optional subtitle at the left and an action or icon at
 * the right. The press handler decides what can be pressed, and `wrapTitleWithPress` extends that
 * from the action to the entire header. The component is memoised, so handlers and style objects
 * created anew on each render of the parent make it render again.
 */
import { memo, type ComponentType } from 'react';
import { TouchableOpacity, View, type TextProps, type ViewProps } from 'react-native';

import { useStyles } from '@/theme';

import { Text } from './Text';
import { createStyles } from './titleStyles';

interface Props {
  /**
   * Also forms the test id of the subtitle: "Boats" gives "Boats_subtitle".
   */
  title?: string;
  subTitle?: string;
  /** Caption of the action at the right. */
  action?: string;
  /**
   * Without it nothing here can be pressed, and `action` is not drawn at all.
   */
  handlePress?: () => void;
  /** Drawn in the action's place. */
  CustomIcon?: ComponentType;
  /** Whether the section that this title toggles is expanded. */
  isOpen?: boolean;
  /** A press anywhere on the header counts. */
  wrapTitleWithPress?: boolean;
  morePaddingBottom?: boolean;
  headerTextStyle?: TextProps['style'];
  headerViewStyle?: ViewProps['style'];
  subheaderTextStyle?: TextProps['style'];
  actionContainerStyle?: ViewProps['style'];
  actionTextStyle?: TextProps['style'];
}

/**
 * Bottom margin of the action, negative when it has no caption: "See all" gives 0, no caption
 * gives -5 with a subtitle and -30 without one.
 */
const spaceBelowAction = (action: string, subTitle?: string) => {
  if (action) return 0;
  return subTitle ? -5 : -30;
};

export const Title = memo(function Title({
  title = '',
  subTitle,
  action = '',
  handlePress,
  CustomIcon,
  isOpen,
  wrapTitleWithPress = false,
  morePaddingBottom = false,
  headerTextStyle,
  headerViewStyle,
  subheaderTextStyle,
  actionContainerStyle,
  actionTextStyle,
}: Props) {
  const styles = useStyles(createStyles);
  // Wrapping without a handler leaves a plain view, so the header does not react to touches that
  // do nothing.
  const Frame = wrapTitleWithPress && handlePress ? TouchableOpacity : View;
  const ActionFrame = handlePress ? TouchableOpacity : View;
  // Shared by both frames. When the header is wrapped, the inner frame keeps the handler but is
  // hidden from screen readers, so that they meet one button. A press on it is taken by the
  // innermost frame and runs the handler once.
  const press = handlePress && {
    accessibilityRole: 'button' as const,
    'aria-expanded': isOpen,
    activeOpacity: 0.6,
    onPress: handlePress,
  };

  return (
    <Frame style={styles.frame} {...(wrapTitleWithPress ? press : undefined)}>
      <View style={[styles.block, headerViewStyle]}>
        <Text
          role="heading"
          style={[styles.header, morePaddingBottom && styles.moreSpaceBelow, headerTextStyle]}
        >
          {title}
        </Text>
        {!!subTitle && (
          <Text testID={`${title}_subtitle`} style={[styles.subtitle, subheaderTextStyle]}>
            {subTitle}
          </Text>
        )}
      </View>
      {(handlePress || CustomIcon) && (
        <ActionFrame
          testID={`${action}_button`}
          // The header around it is the same button already.
          aria-hidden={wrapTitleWithPress}
          style={[
            styles.action,
            { marginBottom: spaceBelowAction(action, subTitle) },
            actionContainerStyle,
          ]}
          {...press}
        >
          {CustomIcon ? (
            <CustomIcon />
          ) : (
            <Text style={[styles.actionText, actionTextStyle]}>{action.toUpperCase()}</Text>
          )}
        </ActionFrame>
      )}
    </Frame>
  );
});
