/*
 * Pins its children to the bottom of the parent, above the safe-area inset and at a fixed height.
 */
import type { ComponentProps, PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { legacyColors } from '@/theme';

import { FOOTER_HEIGHT } from './constants';

type Props = PropsWithChildren<{ animatedStyle: ComponentProps<typeof Animated.View>['style'] }>;

/**
 * The bar lies outside the layout flow, so content behind it has to leave room for it.
 * animatedStyle comes last and wins over the base style.
 */
export const FooterWrapper = ({ children, animatedStyle }: Props) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <Animated.View style={[styles.footer, { bottom }, animatedStyle]}>{children}</Animated.View>
  );
};

const styles = StyleSheet.create({
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 3,
    height: FOOTER_HEIGHT,
    backgroundColor: legacyColors.card,
  },
});
