/*
 * Lays out the bar under a screen: children first, then an optional message, then an optional
 * group of buttons. The same content goes into a `SafeAreaView` or a plain `View`, depending on
 * `withSafeArea`, with the same props and style.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { primaryTheme } from '../theme';
import { Badge, type BadgeProps } from './Badge';

const {
  colors,
  sizes: { spacing, shadow },
} = primaryTheme;

type Direction = 'horizontal' | 'vertical';

export interface PanelProps extends Omit<ViewProps, 'style'> {
  /** A line above the buttons. */
  messageProps?: BadgeProps;
  /**
   * Ready elements, keyed by their position, so a button with state of its own should keep its
   * place in the list.
   */
  buttons?: readonly ReactElement[];
  /**
   * Side by side, the buttons share the width equally; stacked, each takes the full width.
   */
  buttonsDirection?: Direction;
  groupStyle?: ViewProps['style'];
  containerStyle?: ViewProps['style'];
  /** Keep clear of the bottom system area. */
  withSafeArea?: boolean;
}

/** The bar below a screen's content. */
export const Panel = ({
  messageProps,
  buttons,
  buttonsDirection = 'horizontal',
  groupStyle,
  children,
  containerStyle,
  withSafeArea = true,
  ...props
}: PanelProps) => {
  // The message appears if it has a text or a count other than 0, so a count of 0 with an empty
  // text draws nothing. Its `polite` live region follows the spread and so replaces one given in
  // `messageProps`.
  const content = (
    <>
      {children}
      {!!(messageProps?.value || messageProps?.text) && (
        <View style={styles.message}>
          <Badge {...messageProps} accessibilityLiveRegion="polite" />
        </View>
      )}
      {buttons && (
        <View style={[styles[buttonsDirection], groupStyle]}>
          {buttons.map((button, index) => (
            <View key={index} style={buttonsDirection === 'horizontal' ? styles.share : styles.row}>
              {button}
            </View>
          ))}
        </View>
      )}
    </>
  );
  // The caller's style comes second and wins over the bar's own padding and colours.
  const style = [styles.container, containerStyle];
  return withSafeArea ? (
    <SafeAreaView {...props} edges={['bottom']} style={style}>
      {content}
    </SafeAreaView>
  ) : (
    <View {...props} style={style}>
      {content}
    </View>
  );
};

/**
 * The negative shadow offset casts the shadow upwards, over the content above the bar.
 */
const styles = StyleSheet.create({
  container: {
    width: '100%',
    gap: spacing.mvs12,
    paddingVertical: spacing.mvs4,
    paddingHorizontal: spacing.ms16,
    backgroundColor: colors.surface.primary,
    shadowColor: colors.shadow.primary,
    shadowOffset: { width: 0, height: -shadow.offset.s7 },
    shadowOpacity: shadow.opacity['s0.12'],
    shadowRadius: shadow.radius.s11,
    elevation: shadow.elevation.s14,
  },
  message: { alignItems: 'center', paddingTop: spacing.mvs12, width: '100%' },
  horizontal: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.ms12,
    paddingVertical: spacing.mvs8,
    width: '100%',
  },
  vertical: {
    alignItems: 'center',
    gap: spacing.ms16,
    paddingVertical: spacing.mvs8,
    width: '100%',
  },
  share: { flex: 1 },
  row: { width: '100%' },
});
