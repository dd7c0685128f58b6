/*
 * Shows a text cut to a few lines, with a button to open and close it when something was cut. This
 * is found by measuring: the text is laid out once with the limit and once invisibly without it,
 * and the two heights are compared. Both heights arrive through onLayout, so the button can appear
 * only after the first layout.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { Text } from '@/components/texts/Text';
import { legacyColors } from '@/theme';

const MAX_COLLAPSED_LINES = 5;

/** A biography, of which a long one shows its beginning first. */
export const BrokerDescription = ({ brokerDescription }: { brokerDescription: string }) => {
  const [isExpanded, setExpanded] = useState(false);
  // Stored only while collapsed. The open text is as high as the hidden copy, so storing its
  // height would remove the button that closes it. A 0 means not measured yet and keeps the button
  // away.
  const [collapsedHeight, setCollapsedHeight] = useState(0);
  // Comes from the hidden copy, which spans the same width and so breaks its lines alike, but
  // takes up no room.
  const [fullHeight, setFullHeight] = useState(0);
  // The 1 absorbs rounding in measured heights. With lines of 21, five give 105 in both copies and
  // no button; six give 126 against 105 and show it.
  const isTruncatable = fullHeight > collapsedHeight + 1;

  return (
    <View testID="broker_description_container">
      <Text
        testID="broker_description_text"
        numberOfLines={isExpanded ? undefined : MAX_COLLAPSED_LINES}
        ellipsizeMode="tail"
        onLayout={({ nativeEvent }) => !isExpanded && setCollapsedHeight(nativeEvent.layout.height)}
        style={styles.text}
      >
        {brokerDescription}
      </Text>
      {/* Unseen, and as high as the whole text. */}
      <Text
        aria-hidden
        importantForAccessibility="no-hide-descendants"
        onLayout={({ nativeEvent }) => setFullHeight(nativeEvent.layout.height)}
        style={[styles.text, styles.measure]}
      >
        {brokerDescription}
      </Text>
      {isTruncatable && collapsedHeight > 0 && (
        <TouchableOpacity
          testID="broker_description_read_more_button"
          accessibilityRole="button"
          aria-expanded={isExpanded}
          onPress={() => setExpanded(!isExpanded)}
          style={styles.button}
        >
          <Text testID="broker_description_read_more_button_text" style={styles.label}>
            {isExpanded ? 'View Less' : 'View More'}
          </Text>
        </TouchableOpacity>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  text: {
    fontSize: 14,
    lineHeight: 21,
    color: legacyColors.color.gray5,
  },
  measure: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
  button: { height: 32, justifyContent: 'center' },
  label: {
    fontSize: 14,
    textAlign: 'right',
    color: legacyColors.brokerBio.viewMoreButtonColor,
  },
});
