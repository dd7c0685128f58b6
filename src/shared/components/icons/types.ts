import type { StyleProp, ViewStyle } from 'react-native';

export interface IconProps {
  /** Width and height in one number. */
  size?: number;
  width?: number;
  height?: number;
  color?: string;
  fill?: string;
  stroke?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  id?: string;
}
