import type { ViewProps } from 'react-native';

export interface IconProps {
  /** Width and height in one number. */
  size?: number;
  width?: number;
  height?: number;
  color?: string;
  fill?: string;
  stroke?: string;
  style?: ViewProps['style'];
  testID?: string;
  id?: string;
}
