/*
 * Shows a message and a retry button, and also retries when the screen regains focus after losing
 * it.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Text } from '@/components/texts/Text';
import { legacyColors } from '@/theme';

interface Props {
  /** What could not be loaded. */
  what: string;
  retry: () => unknown;
}

/** In place of a section's content; coming back to the page tries again too. */
export const SectionFailure = ({ what, retry }: Props) => {
  const isFocused = useIsFocused();
  // Starts with the present focus, so that mounting on a focused screen does not retry at once.
  const wasFocused = useRef(isFocused);

  useEffect(() => {
    if (isFocused && !wasFocused.current) retry();
    // Set after the check, so that the next run compares with this one. A new `retry` function
    // reruns the effect while focused, but then both values are true and nothing is called.
    wasFocused.current = isFocused;
  }, [isFocused, retry]);

  return (
    <View style={styles.failure}>
      <Text
        role="alert"
        accessibilityLiveRegion="polite"
        style={styles.text}
      >{`${what} could not be loaded.`}</Text>
      <Button variant="secondary" text="Try again" handlePress={() => void retry()} />
    </View>
  );
};

const styles = StyleSheet.create({
  failure: { alignSelf: 'stretch', alignItems: 'center', paddingTop: 8 },
  text: { color: legacyColors.font.light, fontSize: 16, textAlign: 'center' },
});
