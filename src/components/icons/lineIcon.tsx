/*
 * Turns a Lucide picture and a few defaults into a component that takes the shared icon props. The
 * defaults are fixed when the icon is defined; size, colours and line width are resolved on each
 * render.
 */
import type Anchor from 'lucide-react-native/icons/anchor';
import type { ReactNode } from 'react';

import { legacyColors } from '@/theme';

import { iconSize, lineWidth } from './lineWidth';
import type { IconProps } from './types';

interface Drawing {
  picture: typeof Anchor;
  color?: string;
  size?: number;
  /** The part of the 24 by 24 drawing that is shown: left, top, width, height. */
  box?: readonly [number, number, number, number];
  /** The colour inside the outline. Without one, `fill` tints the line like `color`. */
  inside?: string;
  extra?: ReactNode;
}

const WHOLE = [0, 0, 24, 24] as const;
/**
 * Keeps a fill of "none" or "transparent" from being used as line colour, which would make the
 * icon vanish.
 */
const isVisible = (color?: string) => color && color !== 'none' && color !== 'transparent';

export const lineIcon = ({
  picture: Picture,
  color: ownColor = legacyColors.toolbarButton,
  size: ownSize = 24,
  box = WHOLE,
  inside,
  extra,
}: Drawing) => {
  const LineIcon = (props: IconProps) => {
    const { color, fill, stroke, style, testID, id } = props;
    const size = iconSize(props, ownSize);
    // Without `inside`, a `fill` of "red" and no `stroke` or `color` draws a red line around an
    // empty shape. With `inside`, the same fill colours the interior.
    const tint = inside === undefined && isVisible(fill) ? fill : undefined;
    return (
      <Picture
        {...size}
        id={id}
        testID={testID}
        style={style}
        viewBox={box.join(' ')}
        color={stroke ?? color ?? tint ?? ownColor}
        fill={inside === undefined ? 'none' : (fill ?? inside)}
        strokeWidth={lineWidth(size, box[2], box[3])}
      >
        {extra}
      </Picture>
    );
  };
  return LineIcon;
};
