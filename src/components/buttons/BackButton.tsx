/*
 * Draws an arrow that leaves the current screen through React Navigation, or runs the caller's
 * handler in its place.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, TouchableOpacity, type ViewProps } from 'react-native';

import { useTheme } from '@/theme';

import { icons } from '../icons';

/**
 * The button is 20 wide, so 15 more on either side makes the touch area 50 wide.
 */
const HIT_SLOP = { top: 15, bottom: 15, left: 15, right: 15 };

interface Props {
  /** Instead of going back. */
  onPress?: () => void;
  buttonStyle?: ViewProps['style'];
  buttonColor?: string;
  accessibilityLabel?: string;
  testID?: string;
}

export const BackButton = ({
  onPress,
  buttonStyle,
  buttonColor,
  accessibilityLabel = 'Back',
  testID = 'back_button',
}: Props) => {
  // Needs a navigation context above it even when `onPress` is given, because the hook runs
  // regardless.
  const navigation = useNavigation();
  const { accent } = useTheme().colors.basic.icon;
  const goBack = () => {
    // With no screen to go back to, the press does nothing instead of sending an action that no
    // navigator handles.
    if (navigation.canGoBack()) navigation.goBack();
  };
  return (
    <TouchableOpacity
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      hitSlop={HIT_SLOP}
      onPress={onPress ?? goBack}
      style={[styles.button, buttonStyle]}
    >
      <icons.BackButtonIcon size={20} color={buttonColor ?? accent} />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({ button: { width: 20 } });
