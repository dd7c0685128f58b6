/*
 * Draws the pictures of the financing page as vector graphics: the logo, the card icons and the
 * rating star. The card icons come from one factory that puts a given pictogram on a disc, so a
 * change there reaches all four.
 */
import Handshake from 'lucide-react-native/icons/handshake';
import Medal from 'lucide-react-native/icons/medal';
import Ship from 'lucide-react-native/icons/ship';
import Timer from 'lucide-react-native/icons/timer';
import type { ComponentType } from 'react';
import { Circle, Path, Svg, Text } from 'react-native-svg';

import { WordMark } from '@/components/icons/QMLogoSystemMessage';
import { fonts, primitiveColors } from '@/theme';

const NAVY = '#0B2E4A';
const { neutral } = primitiveColors;

/** The word mark in greys, with a line of small lettering beneath. */
export const QuaymartLogo = () => (
  <Svg width={122} height={34} viewBox="0 0 122 34">
    <WordMark tint={neutral[800]} leftSail={neutral[700]} rightSail={neutral[600]} />
    <Text
      x={31}
      y={33}
      fontFamily={fonts.primary}
      fontSize={8}
      letterSpacing={1.4}
      fill={neutral[800]}
    >
      BOAT FINANCING
    </Text>
  </Svg>
);

/** A dark pictogram on a faint blue disc. */
const onDisc = (Picture: typeof Medal): ComponentType =>
  function CardIcon() {
    // The pictogram is centred by its offsets: 9 + 22 + 9 fills the 40 of the box.
    return (
      <Svg width={40} height={40} viewBox="0 0 40 40">
        <Circle cx={20} cy={20} r={20} fill="#139AF4" fillOpacity={0.1} />
        <Picture x={9} y={9} size={22} color={NAVY} strokeWidth={1.75} />
      </Svg>
    );
  };

/**
 * Made once when the module loads. Calling the factory while rendering would give a new component
 * type each time, and React would mount the icon anew.
 */
export const MedalIcon = onDisc(Medal);
export const BoatIcon = onDisc(Ship);
export const HandsIcon = onDisc(Handshake);
export const StopwatchIcon = onDisc(Timer);

/**
 * Drawn on a grid of 24 and scaled to 15, so the path's coordinates are not points on the screen.
 */
export const Star = () => (
  <Svg testID="star" width={15} height={15} viewBox="0 0 24 24">
    <Path
      fill="#F5B301"
      stroke="#F5B301"
      strokeLinejoin="round"
      d="m12 2 3.1 6.3 6.9 1-5 4.9 1.2 6.8L12 17.8 5.8 21 7 14.2 2 9.3l6.9-1z"
    />
  </Svg>
);
