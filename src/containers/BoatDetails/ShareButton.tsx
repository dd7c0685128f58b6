import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';

interface Props {
  /** Missing as long as there is no address to share. */
  onPress?: () => void;
  hitSlop: number;
  /** Its picture. */
  children: ReactNode;
}

export const ShareButton = ({ onPress, hitSlop, children }: Props) => (
  <Pressable
    testID="share_button"
    role="button"
    accessibilityLabel="Share"
    disabled={!onPress}
    hitSlop={hitSlop}
    onPress={onPress}
    style={!onPress && styles.waiting}
  >
    {children}
  </Pressable>
);

const styles = StyleSheet.create({ waiting: { opacity: 0.3 } });
