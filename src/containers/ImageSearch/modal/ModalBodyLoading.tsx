/*
 * Shows that a search is running and then that it has succeeded, in one component that outlives
 * the change. While there is no match, a message with moving dots and a notice stand below the
 * logo; once matched, a success text replaces both and the logo is told to stop looping. The logo
 * keeps its place in the tree, so its animation can run on to the end and report back.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View, type TextProps } from 'react-native';

import { SlowNotice } from '@/components/messages/SlowNotice';
import { Text } from '@/components/texts/Text';
import { legacyColors } from '@/theme';

import { AnimatedLogo } from './AnimatedLogo';

const STEP_MS = 700;
const STEPS = 4;

interface AnimatedMessageProps extends TextProps {
  message: string;
}

/** A message that gains up to three dots, over and over. */
const AnimatedMessage = ({ message, ...text }: AnimatedMessageProps) => {
  const [dots, setDots] = useState(0);
  // The updater form reads the latest count, so one interval serves the whole life of the message.
  // With STEPS at 4 the count runs 0, 1, 2, 3, 0, a full round in 2800 ms. Clearing it on unmount
  // matters because a match removes this message.
  useEffect(() => {
    const timer = setInterval(() => setDots((count) => (count + 1) % STEPS), STEP_MS);
    return () => clearInterval(timer);
  }, []);
  // The label leaves the dots out, so a screen reader gets a text that doesn't change with each
  // step.
  return (
    <Text accessibilityLabel={message} {...text}>
      {message + '.'.repeat(dots)}
    </Text>
  );
};

interface Props {
  isMatched: boolean;
  /** Called when the success animation has finished. */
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
      <>
        <AnimatedMessage message="Analyzing your image" style={styles.progress} />
        <SlowNotice />
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  column: { alignSelf: 'stretch', alignItems: 'center', gap: 16 },
  explanation: { fontSize: 16, textAlign: 'center', color: legacyColors.color.text },
  progress: { alignSelf: 'stretch', fontSize: 16, color: legacyColors.color.softAccent },
  success: { color: legacyColors.color.success },
});
