/*
 * Draws one answer of a question as a radio row: a ring, a dot inside it while the answer is
 * chosen, and the text. It keeps no selection of its own; the caller passes it in and changes it
 * when the row is pressed. The row's styles are listed from general to special, and a later one
 * wins, so the chosen and pressed looks override the base.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { legacyColors } from '@/theme';

import { Text } from '../texts/Text';

const { gray1, gray2, secondary, white, lightBlueBackground } = legacyColors.color;

interface Props {
  answer: string;
  isSelected: boolean;
  onPress: () => void;
  /**
   * Without the border the least height drops from 48 to 36 points; the hit slop of 6 above and 6
   * below brings the touch area back to 48.
   */
  showBorder?: boolean;
  /** Takes an equal share of its row. */
  useFlexSize?: boolean;
}

export const QuestionOption = ({
  answer,
  isSelected,
  onPress,
  showBorder = true,
  useFlexSize = false,
}: Props) => (
  <Pressable
    testID="question-option"
    role="radio"
    aria-checked={isSelected}
    hitSlop={{ top: 6, bottom: 6 }}
    onPress={onPress}
    style={({ pressed }) => [
      styles.option,
      showBorder ? styles.bordered : styles.plain,
      useFlexSize && styles.flexible,
      isSelected && styles.selected,
      pressed && styles.pressed,
    ]}
  >
    <View testID="radio-button" style={[styles.ring, isSelected && styles.selected]}>
      {isSelected && <View testID="radio-inner" style={styles.dot} />}
    </View>
    <Text testID="option-text" style={styles.answer}>
      {answer}
    </Text>
  </Pressable>
);

/**
 * The same selected style colours the row's border and the ring, so it may hold only what suits
 * both.
 */
const styles = StyleSheet.create({
  option: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    gap: 8,
    minHeight: 48,
    borderRadius: 8,
    borderColor: gray1,
    backgroundColor: white,
  },
  bordered: { borderWidth: 1, paddingVertical: 11, paddingHorizontal: 16 },
  plain: { borderWidth: 0, minHeight: 36, paddingRight: 12 },
  flexible: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  selected: { borderColor: secondary },
  pressed: { backgroundColor: lightBlueBackground },
  ring: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 8,
    borderColor: gray2,
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: secondary },
  answer: {
    flexShrink: 1,
    color: legacyColors.font.color,
    fontSize: 16,
  },
});
