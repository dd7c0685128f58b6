/*
 * Draws three rings joined by two lines on a 28 by 28 grid, in a single colour.
 */
import { Circle, Path, Svg } from 'react-native-svg';

import { legacyColors } from '@/theme';

import { iconSize, lineWidth } from './lineWidth';
import type { IconProps } from './types';

/**
 * Centres as x and y. The y values also serve as React keys, so no two rings may share one.
 */
const RINGS = [
  [7, 14],
  [21, 6.5],
  [21, 21.5],
] as const;

export const ShareIcon = ({ color = legacyColors.toolbarButton, ...props }: IconProps) => {
  const size = iconSize(props, 28);
  const line = { stroke: color, strokeWidth: lineWidth(size, 28, 28), fill: 'none' };
  return (
    <Svg {...size} viewBox="0 0 28 28" id={props.id} testID={props.testID} style={props.style}>
      {RINGS.map(([cx, cy]) => (
        <Circle key={cy} cx={cx} cy={cy} r={3.5} {...line} />
      ))}
      <Path d="M10.1 12.4 17.9 8.1M10.1 15.6 17.9 19.9" {...line} />
    </Svg>
  );
};
