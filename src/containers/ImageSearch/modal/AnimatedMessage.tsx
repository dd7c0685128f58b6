/*
 * Adds dots to a message on a timer, while the accessibility label stays the bare message, so the
 * dots do not alter what screen readers get.
 */
import { useEffect, useState } from 'react';
import { Text, type TextProps } from 'react-native';

const STEP_MS = 700;
const STEPS = 4;

interface Props extends TextProps {
  message: string;
}

/** A message that gains up to three dots, over and over. */
export const AnimatedMessage = ({ message, ...text }: Props) => {
  const [dots, setDots] = useState(0);
  useEffect(() => {
    // Counts 0, 1, 2, 3 and then 0 again, so a round takes 2800 ms. The updater gets the latest
    // count, so one timer can serve until unmounting.
    const timer = setInterval(() => setDots((count) => (count + 1) % STEPS), STEP_MS);
    return () => clearInterval(timer);
  }, []);
  return (
    <Text accessibilityLabel={message} {...text}>
      {message + '.'.repeat(dots)}
    </Text>
  );
};
