import { StyleSheet, Text, View } from 'react-native';

import { legacyColors } from '@/theme';

import { AnimatedLogo } from './AnimatedLogo';
import { AnimatedMessage } from './AnimatedMessage';

interface Props {
  isMatched: boolean;
  /** The match has been shown to its end. */
  onAnimationComplete: () => void;
}

export const ModalBodyLoading = ({ isMatched, onAnimationComplete }: Props) => (
  <View style={styles.column}>
    <AnimatedLogo
      testID="loading-logo"
      shouldStopLoop={isMatched}
      onAnimationComplete={onAnimationComplete}
    />
    <Text style={styles.explanation}>We’re matching your photo to boats in our inventory</Text>
    {isMatched ? (
      <Text style={[styles.progress, styles.success]}>Success!</Text>
    ) : (
      <AnimatedMessage message="Analyzing your image" style={styles.progress} />
    )}
  </View>
);

const styles = StyleSheet.create({
  column: { alignSelf: 'stretch', alignItems: 'center', gap: 16 },
  explanation: { fontSize: 16, textAlign: 'center', color: legacyColors.color.text },
  progress: { alignSelf: 'stretch', fontSize: 16, color: legacyColors.color.softAccent },
  success: { color: legacyColors.color.success },
});
