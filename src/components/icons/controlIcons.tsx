/*
 * Builds the ticked and empty marks of checkboxes and radio buttons through one factory. `control`
 * works out size, tint and line width from the props and hands the last two to a draw function,
 * which paints on a 20 by 20 grid.
 */
import { Circle, Path, Rect, Svg } from 'react-native-svg';

import { legacyColors, primitiveColors } from '@/theme';

import { iconSize, lineWidth } from './lineWidth';
import type { IconProps } from './types';

/**
 * The draw functions take these tints as parameter defaults, so they apply only when the props
 * yield undefined.
 */
const CHOSEN = legacyColors.color.secondary;
const OPEN = primitiveColors.neutral[600];

/** The marks of boxes and radios: they fill their size up to the edge, unlike pictograms. */
const control = (
  ownSize: number,
  draw: (tint: string | undefined, line: number) => React.ReactNode,
) => {
  // Made once per icon at module load. Building it during a render would give a new component type
  // and remount the icon each time.
  const ControlIcon = (props: IconProps) => {
    const size = iconSize(props, ownSize);
    return (
      <Svg
        {...size}
        viewBox="0 0 20 20"
        id={props.id}
        testID={props.testID}
        style={props.style}
        fill="none"
      >
        {draw(props.fill ?? props.color ?? props.stroke, lineWidth(size, 20, 20))}
      </Svg>
    );
  };
  return ControlIcon;
};

/**
 * A stroke is centred on its radius, so half the line is taken off: a line of 2 gives radius 8 and
 * an outer edge at 9.
 */
const Ring = ({ tint, line }: { tint: string; line: number }) => (
  <Circle
    cx={10}
    cy={10}
    r={9 - line / 2}
    fill={legacyColors.card}
    stroke={tint}
    strokeWidth={line}
  />
);

/**
 * The empty box is inset in the same way. A line of 2 gives x 2 and width 16, so its outer edge
 * runs from 1 to 19 like the filled box.
 */
export const controlIcons = {
  CheckIcon: control(20, (tint = CHOSEN, line) => (
    <>
      <Rect x={1} y={1} width={18} height={18} rx={4} fill={tint} />
      <Path
        d="M5.5 10.4 8.6 13.5 14.5 7"
        stroke={legacyColors.card}
        strokeWidth={line * 1.2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </>
  )),
  EmptyCheckIcon: control(20, (tint = OPEN, line) => (
    <Rect
      x={1 + line / 2}
      y={1 + line / 2}
      width={18 - line}
      height={18 - line}
      rx={4 - line / 2}
      fill={legacyColors.card}
      stroke={tint}
      strokeWidth={line}
    />
  )),
  RadioButtonChecked: control(18, (tint = CHOSEN, line) => (
    <>
      <Ring tint={tint} line={line} />
      <Circle cx={10} cy={10} r={4.75} fill={tint} />
    </>
  )),
  EmptyRadioButton: control(18, (tint = OPEN, line) => <Ring tint={tint} line={line} />),
};
