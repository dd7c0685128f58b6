/*
 * Draws a checkbox whose state belongs to its parent: a press just calls `onToggle`, and the icon
 * changes once `enabled` comes back changed. The accessibility label names what a press would do,
 * so a checked box is read as "Uncheck" followed by its `id`.
 */
import { TouchableOpacity } from 'react-native';

import { icons } from '../icons';

const HIT_SLOP = { top: 14, bottom: 14, left: 13, right: 15 };

interface CheckBoxProps {
  enabled?: boolean;
  onToggle?: () => void;
  disabled?: boolean;
  /** The box's name in its labels. */
  id?: string;
}

export const CheckBox = ({
  enabled = false,
  onToggle,
  disabled = false,
  id = 'No Label Box',
}: CheckBoxProps) => {
  const Icon = enabled ? icons.CheckIcon : icons.EmptyCheckIcon;
  return (
    <TouchableOpacity
      testID="checkbox_touchable"
      accessibilityRole="checkbox"
      accessibilityLabel={`${enabled ? 'Uncheck' : 'Check'} ${id}`}
      aria-checked={enabled}
      aria-disabled={disabled}
      activeOpacity={0.6}
      disabled={disabled}
      hitSlop={HIT_SLOP}
      onPress={onToggle}
      style={disabled && { opacity: 0.5 }}
    >
      <Icon size={20} id={id} testID={`checkbox_touchable_${id}`} />
    </TouchableOpacity>
  );
};
