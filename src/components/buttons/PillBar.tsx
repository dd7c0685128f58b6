/*
 * Lays `Pill` children out in a bordered row and passes the active styles to each. Which pill is
 * active is left to the children's own props.
 */
import { Children, cloneElement, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View, type TextProps, type ViewProps } from 'react-native';

import { useStyles, type Theme } from '@/theme';

import { Pill, type PillProps } from './Pill';

interface Props extends Omit<ViewProps, 'style'> {
  children: ReactNode;
  activePillContainerStyle?: ViewProps['style'];
  activePillTextStyle?: TextProps['style'];
  /**
   * Padding and border are taken out of this height: 50 leaves 44 less the two borders for the
   * pills.
   */
  height?: number;
  extraStyles?: ViewProps['style'];
}

/** A row of equal pills of which one is active. */
export const PillBar = ({
  children,
  testID = 'pill-bar',
  activePillContainerStyle,
  activePillTextStyle,
  height = 50,
  extraStyles,
  ...row
}: Props) => {
  const styles = useStyles(createStyles);
  return (
    <View testID={testID} {...row} style={[styles.bar, { height, maxHeight: height }, extraStyles]}>
      {Children.map(children, (child) => {
        // Lets callers write a condition in front of a pill.
        if (child === null || child === undefined || typeof child === 'boolean') return null;
        // Compares the component itself, so a fragment or a wrapper around `Pill` is refused too,
        // and the error is thrown during rendering.
        if (!isValidElement<PillProps>(child) || child.type !== Pill) {
          throw new Error('PillBar children must be of type Pill');
        }
        // The child's own props come last and win over the bar's, even one passed explicitly as
        // undefined.
        return cloneElement(child, {
          activePillContainerStyle,
          activePillTextStyle,
          ...child.props,
        });
      })}
    </View>
  );
};

const createStyles = ({ colors, radius, borderWidth }: Theme) =>
  StyleSheet.create({
    bar: {
      alignSelf: 'stretch',
      flexDirection: 'row',
      padding: 3,
      borderWidth: borderWidth.sm,
      borderColor: colors.basic.border.secondary,
      borderRadius: radius['2xl'],
      backgroundColor: colors.basic.surface.neutral,
    },
  });
