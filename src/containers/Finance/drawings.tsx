import Handshake from 'lucide-react-native/icons/handshake';
import Medal from 'lucide-react-native/icons/medal';
import Ship from 'lucide-react-native/icons/ship';
import Timer from 'lucide-react-native/icons/timer';
import type { ComponentType } from 'react';
import { Circle, Defs, G, LinearGradient, Path, Rect, Stop, Svg } from 'react-native-svg';

const NAVY = '#0B2E4A';

/** A dark pictogram on a faint blue disc. */
const onDisc = (Picture: typeof Medal): ComponentType =>
  function CardIcon() {
    return (
      <Svg width={40} height={40} viewBox="0 0 40 40">
        <Circle cx={20} cy={20} r={20} fill="#139AF4" fillOpacity={0.1} />
        <Picture x={9} y={9} size={22} color={NAVY} strokeWidth={1.75} />
      </Svg>
    );
  };

export const MedalIcon = onDisc(Medal);
export const BoatIcon = onDisc(Ship);
export const HandsIcon = onDisc(Handshake);
export const StopwatchIcon = onDisc(Timer);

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

/** A yacht on calm water in the evening. */
export const Banner = () => (
  <Svg width={592} height={276} viewBox="0 0 592 276">
    <Defs>
      <LinearGradient id="sky" x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor="#5B83B5" />
        <Stop offset="0.7" stopColor="#F2B98C" />
        <Stop offset="1" stopColor="#F9DDB5" />
      </LinearGradient>
      <LinearGradient id="sea" x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor="#3E78A8" />
        <Stop offset="0.45" stopColor="#A9C9E2" />
        <Stop offset="1" stopColor="#F4F4F4" />
      </LinearGradient>
    </Defs>
    <Rect width={592} height={150} fill="url(#sky)" />
    <Circle cx={400} cy={112} r={22} fill="#FFF1C9" />
    <Path d="M0 150c60-26 120-18 170-6s90-20 150-4 120-18 272 10Z" fill="#6E8B7E" />
    <Rect y={148} width={592} height={128} fill="url(#sea)" />
    <G>
      <Path d="M196 148h190l-26 26H222Z" fill="#FFFFFF" />
      <Path d="M196 148h190l-5 5H201Z" fill={NAVY} />
      <Path d="M238 148v-22h92l26 22Z" fill="#F7F7F7" />
      <Path d="M248 130h74l14 12h-88Z" fill={NAVY} />
      <Path d="M258 126v-16h48l16 16Z" fill="#FFFFFF" />
      <Path d="M278 110v-18" stroke={NAVY} strokeWidth={2} />
      <Path d="M180 180h220M214 189h150" stroke="#FFFFFF" strokeOpacity={0.6} strokeWidth={2} />
    </G>
  </Svg>
);
