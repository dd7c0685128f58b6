/*
 * Draws the four-coloured Google mark as vector paths, scaled from a 24-unit square to 20 by 20.
 */
import { Path, Svg } from 'react-native-svg';

/**
 * Pairs of fill colour and outline. The colour is also the React key, so no two parts may share
 * one.
 */
const PARTS = [
  [
    '#4285F4',
    'M23.5 12.3c0-.8-.1-1.6-.2-2.3H12v4.5h6.5a5.5 5.5 0 0 1-2.4 3.6v3h3.9c2.2-2.1 3.5-5.1 3.5-8.8Z',
  ],
  [
    '#34A853',
    'M12 24c3.2 0 6-1.1 8-2.9l-3.9-3c-1.1.7-2.5 1.2-4.1 1.2-3.1 0-5.8-2.1-6.7-5H1.3v3.1A12 12 0 0 0 12 24Z',
  ],
  ['#FBBC05', 'M5.3 14.3a7.2 7.2 0 0 1 0-4.6V6.6h-4a12 12 0 0 0 0 10.8l4-3.1Z'],
  [
    '#EA4335',
    'M12 4.8c1.8 0 3.3.6 4.6 1.8L20 3.1A12 12 0 0 0 1.3 6.6l4 3.1c.9-2.9 3.6-4.9 6.7-4.9Z',
  ],
] as const;

export const GoogleMark = () => (
  <Svg width={20} height={20} viewBox="0 0 24 24">
    {PARTS.map(([color, outline]) => (
      <Path key={color} d={outline} fill={color} />
    ))}
  </Svg>
);
