import { StyleSheet } from 'react-native';

import { useIsOverdue } from '@/lib/useIsOverdue';
import { legacyColors } from '@/theme';

import { Text } from '../texts/Text';

const PATIENCE_MS = 8000;

/** Whether something has been under way for longer than people expect. */
export const useIsSlow = (isUnderWay: boolean): boolean => useIsOverdue(isUnderWay, PATIENCE_MS);

/** Rendered next to loading placeholders; shows a message when loading takes unusually long. */
export const SlowNotice = () => {
  const isSlow = useIsSlow(true);
  return (
    isSlow && (
      <Text role="alert" accessibilityLiveRegion="polite" style={styles.text}>
        This takes longer than usual. Please wait a little more.
      </Text>
    )
  );
};

const styles = StyleSheet.create({
  text: {
    paddingVertical: 12,
    paddingHorizontal: 16,
    color: legacyColors.font.light,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
  },
});
