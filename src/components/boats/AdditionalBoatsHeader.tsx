/*
 * Draws the row above a strip of boats: a heading on the left and, if wanted, a text button on the
 * right. It keeps no state and passes a press straight to the parent's callback. The heading
 * carries the plain test id, the button the same id with a suffix.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { legacyColors } from '@/theme';

import { Text } from '../texts/Text';

interface AdditionalBoatsHeaderProps {
  title?: string;
  actionTitle: string;
  hasAction: boolean;
  onPressViewMore?: () => void;
  testID: string;
}

export const AdditionalBoatsHeader = ({
  title,
  actionTitle,
  hasAction,
  onPressViewMore,
  testID,
}: AdditionalBoatsHeaderProps) => (
  <View style={styles.row}>
    <Text role="heading" testID={testID} style={styles.title}>
      {title}
    </Text>
    {hasAction && (
      <TouchableOpacity
        testID={`${testID}_view_more_button`}
        accessibilityRole="button"
        hitSlop={12}
        onPress={onPressViewMore}
      >
        <Text style={styles.action}>{actionTitle}</Text>
      </TouchableOpacity>
    )}
  </View>
);

/**
 * The title may shrink and wrap, so a long one does not push the action out of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 10,
  },
  title: {
    flexShrink: 1,
    color: legacyColors.color.greyText,
    fontSize: 18,
    lineHeight: 24,
    fontWeight: '600',
  },
  action: {
    color: legacyColors.accent,
    fontSize: 18,
    lineHeight: 24,
    fontWeight: '400',
  },
});
