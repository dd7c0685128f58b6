import { View } from 'react-native';

/** An empty block between two things. */
export const Spacer = ({ height = 10 }: { height?: number }) => (
  <View style={{ width: 10, height }} />
);
