import { G, Path, Svg, Text } from 'react-native-svg';

import { fonts, primitiveColors } from '@/theme';

import { iconSize } from './lineWidth';
import type { IconProps } from './types';

const { brand, accent } = primitiveColors;

/** The product's name behind its mark: a sail over the quay's edge. */
export const QMLogoSystemMessage = ({ color, fill, ...props }: IconProps) => {
  const tint = fill ?? color ?? brand[950];
  return (
    <Svg
      {...iconSize({ width: 130, height: 25, ...props }, 25)}
      viewBox="0 0 130 25"
      id={props.id}
      testID={props.testID}
      style={props.style}
    >
      <G>
        <Path d="M12.6 2.2v13.6H3.4C5 9.6 8.4 5 12.6 2.2Z" fill={brand[700]} />
        <Path d="M14.6 5.6c3.4 2.6 5.6 6 6.4 10.2h-6.4V5.6Z" fill={accent[600]} />
        <Path d="M2 18.2h21c-.9 2.9-3 4.6-6 4.6H8c-3 0-5.1-1.7-6-4.6Z" fill={tint} />
      </G>
      <Text x={30} y={19} fontFamily={fonts.primary} fontSize={20} fontWeight="700" fill={tint}>
        Quaymart
      </Text>
    </Svg>
  );
};
