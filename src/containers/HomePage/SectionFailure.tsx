import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

import { ErrorButton } from '@/shared/components/messages/ErrorButton';

interface Props {
  /** What could not be loaded. */
  what: string;
  retry: () => unknown;
}

/** In place of a section's content; coming back to the page tries again too. */
export const SectionFailure = ({ what, retry }: Props) => {
  const isFocused = useIsFocused();
  const wasFocused = useRef(isFocused);

  useEffect(() => {
    if (isFocused && !wasFocused.current) retry();
    wasFocused.current = isFocused;
  }, [isFocused, retry]);

  return (
    <ErrorButton
      message={`${what} could not be loaded.`}
      actionText="Try again"
      handlePress={() => void retry()}
      style={styles.failure}
    />
  );
};

const styles = StyleSheet.create({ failure: { marginBottom: 16 } });
