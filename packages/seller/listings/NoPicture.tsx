import { Path, Svg } from 'react-native-svg';

import { colorTokens } from '../theme';

const { neutral } = colorTokens;

/** A sailing boat in grey, where a listing has no picture. */
export const NoPicture = ({ testID }: { testID?: string }) => (
  <Svg testID={testID} viewBox="0 0 120 100" width="100%" height="100%">
    <Path fill={neutral[500]} d="M62 6c18 15 30 36 32 58H62Z" />
    <Path fill={neutral[400]} d="M56 18c-4 19-14 35-32 46h32Z" />
    <Path fill={neutral[600]} d="M14 70h92c-3 11-11 18-23 18H37c-12 0-20-7-23-18Z" />
  </Svg>
);
