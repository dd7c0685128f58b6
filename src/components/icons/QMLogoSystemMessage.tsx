/*
 * Draws a boat beside the product's name as vector shapes. `WordMark` brings no `Svg`, so another
 * drawing can place it inside its own, while `QMLogoSystemMessage` wraps it in one and fixes the
 * sail colours.
 */
import { G, Path, Svg, Text } from 'react-native-svg';

import { fonts, primitiveColors } from '@/theme';

import { iconSize } from './lineWidth';
import type { IconProps } from './types';

const { brand, accent } = primitiveColors;

/** A sailing boat and the product's name, 25 high, for use inside an `Svg`. */
export const WordMark = ({
  tint,
  leftSail,
  rightSail,
}: Record<'tint' | 'leftSail' | 'rightSail', string>) => (
  <G>
    <Path d="M12.6 2.2v13.6H3.4C5 9.6 8.4 5 12.6 2.2Z" fill={leftSail} />
    <Path d="M14.6 5.6c3.4 2.6 5.6 6 6.4 10.2h-6.4V5.6Z" fill={rightSail} />
    <Path d="M2 18.2h21c-.9 2.9-3 4.6-6 4.6H8c-3 0-5.1-1.7-6-4.6Z" fill={tint} />
    <Text x={30} y={19} fontFamily={fonts.primary} fontSize={20} fontWeight="700" fill={tint}>
      Quaymart
    </Text>
  </G>
);

/** The word mark in the product's colours. */
export const QMLogoSystemMessage = ({ color, fill, ...props }: IconProps) => {
  // `fill` beats `color`, and the result tints the hull and the name but not the sails.
  const tint = fill ?? color ?? brand[950];
  // The 130 by 25 defaults stand before the spread, so a caller's width or height replaces them.
  return (
    <Svg
      {...iconSize({ width: 130, height: 25, ...props }, 25)}
      viewBox="0 0 130 25"
      id={props.id}
      testID={props.testID}
      style={props.style}
    >
      <WordMark tint={tint} leftSail={brand[700]} rightSail={accent[600]} />
    </Svg>
  );
};
