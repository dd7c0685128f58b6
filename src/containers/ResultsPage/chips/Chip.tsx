/*
 * Draws one filter chip as a bordered pill with up to two press targets: a cross that takes the
 * filter off and the title that opens it. Both hand the whole chip back to the parent, which
 * decides what happens; the chip keeps no state of its own.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { icons } from '@/components/icons';
import { Text } from '@/components/texts/Text';
import { snakeCase } from '@/lib/snakeCase';
import { useStyles, type Theme } from '@/theme';
import { isRemovableChipType } from '@/utils/search/chipIds';

import type { FilterChip } from './buildChips';

interface Props {
  item: FilterChip;
  onPressItem?: (chip: FilterChip) => void;
  /** Gives chips that can be taken off a button for it. */
  onRemoveItem?: (chip: FilterChip) => void;
}

/**
 * The props are compared shallowly, so a chip skips a render only while its item object and both
 * handlers keep their identity.
 */
export const Chip = memo(function Chip({ item, onPressItem, onRemoveItem }: Props) {
  const { id, title, active } = item;
  const styles = useStyles(createStyles);
  // Made from the shown title and not from the id, so it changes with the filter's value: a chip
  // that goes from "Used" to "New" gets another test ID.
  const testID = snakeCase(title);
  // Needs both a handler and a removable type; without the handler even a removable chip shows no
  // cross.
  const isRemovable = onRemoveItem && isRemovableChipType(id);

  return (
    <View style={[styles.chip, active && styles.activeChip]}>
      {isRemovable && (
        <Pressable
          testID={`${testID}_remove`}
          accessibilityRole="button"
          accessibilityLabel={`Remove ${title} filter`}
          accessibilityHint="Removes this filter from the list"
          hitSlop={REMOVE_HIT_SLOP}
          onPress={() => onRemoveItem(item)}
          style={({ pressed }) => [styles.remove, pressed && styles.pressed]}
        >
          <icons.XIcon width={11} height={11} />
        </Pressable>
      )}
      <Pressable
        testID={testID}
        accessibilityRole="button"
        hitSlop={TITLE_HIT_SLOP}
        onPress={() => onPressItem?.(item)}
        style={({ pressed }) => [
          styles.press,
          isRemovable && styles.besideRemove,
          pressed && styles.pressed,
        ]}
      >
        <Text
          numberOfLines={1}
          maxFontSizeMultiplier={1.2}
          style={[styles.title, active && styles.activeTitle]}
        >
          {title}
        </Text>
      </Pressable>
    </View>
  );
});

/**
 * The cross is 18 high, and 15 above and below make 48, the height of the chip row. On the right
 * it gets just 4, as the title's press area begins right there.
 */
const REMOVE_HIT_SLOP = { top: 15, bottom: 15, left: 8, right: 4 };
const TITLE_HIT_SLOP = { top: 10, bottom: 10 };

/**
 * In besideRemove, paddingLeft wins over the paddingHorizontal of press, so the title moves closer
 * to the cross while its right side stays as it was.
 */
const createStyles = ({ colors, typography, radius, spacing }: Theme) =>
  StyleSheet.create({
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      height: 30,
      borderWidth: 1,
      borderColor: colors.basic.border.secondary,
      borderRadius: radius.lg,
      backgroundColor: colors.basic.surface.primary,
    },
    activeChip: { borderColor: colors.basic.border.brand, backgroundColor: '#F6FAFE' },
    remove: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 18,
      height: 18,
      marginLeft: 6,
      borderRadius: 9,
      backgroundColor: colors.status.info.surface,
    },
    press: { justifyContent: 'center', height: '100%', paddingHorizontal: spacing.s12 },
    besideRemove: { paddingLeft: 6 },
    pressed: { opacity: 0.6 },
    title: { ...typography.smallDefault, color: colors.basic.text.primary },
    activeTitle: { color: colors.basic.text.action },
  });
