/*
 * Renders a phone number as a tappable row of icon and text that opens the dialler through a tel:
 * link. The number is shown as it was passed in, while the link gets what getPhoneDigitsForCall
 * makes of it.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';

import { icons } from '@/components/icons';
import { Text } from '@/components/texts/Text';
import { openLink } from '@/lib/openLink';
import { useOncePerSecond } from '@/lib/useOncePerSecond';
import { semanticColors } from '@/theme';
import { getPhoneDigitsForCall } from '@/utils/contactDetails';

const REACH = 16;
const COLOR = semanticColors.link.text.default;

interface Props {
  phone: string;
  iconSize: number;
  /** Called before the dialler opens. */
  onPress?: () => void;
  testIDs?: { button: string; icon: string; text: string };
}

export const PhoneLink = ({ phone, iconSize, onPress, testIDs }: Props) => {
  const call = useOncePerSecond(() => {
    // Runs before the link and is not awaited: a promise it returns does not delay the dialler,
    // but an exception it throws keeps openLink from being called.
    onPress?.();
    openLink(`tel:${getPhoneDigitsForCall(phone)}`);
  });

  return (
    <TouchableOpacity
      testID={testIDs?.button}
      accessibilityRole="link"
      accessibilityLabel={`Call ${phone}`}
      activeOpacity={0.7}
      hitSlop={REACH}
      onPress={() => void call()}
      style={styles.row}
    >
      <icons.PhoneIcon testID={testIDs?.icon} size={iconSize} color={COLOR} />
      <Text testID={testIDs?.text} style={styles.text}>
        {phone}
      </Text>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { fontSize: 16, lineHeight: 24, color: COLOR },
});
