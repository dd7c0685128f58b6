/*
 * Draws the button that starts adding a photo, either as a tile among photos or as a wide box when
 * there are none. It holds no state; the size comes from its own styles, which the caller's style
 * can override.
 */
import { Pressable, StyleSheet, type ViewProps } from 'react-native';

import { Icon } from '../kit/Icon';
import { icons } from '../kit/icons';
import { Text } from '../kit/Text';
import { primaryTheme } from '../theme';

const { colors, sizes } = primaryTheme;

/**
 * Only onPress is required; the hint has a default for the first photo and can be replaced where
 * the button stands in the gallery.
 */
interface Props {
  onPress: () => void;
  disabled?: boolean;
  /** The wide form, for a listing without photos. */
  large?: boolean;
  accessibilityHint?: string;
  style?: ViewProps['style'];
}

/**
 * The order of the styles matters. The caller's style follows the base and can change its size,
 * while the large form comes last and so keeps its own ratio even when a style is given.
 */
export const ImageAddButton = ({
  onPress,
  disabled = false,
  large = false,
  accessibilityHint = 'Tap to add photos from your library or camera',
  style,
}: Props) => (
  <Pressable
    role="button"
    accessibilityLabel="Add photo"
    accessibilityHint={accessibilityHint}
    disabled={disabled}
    onPress={onPress}
    style={[styles.button, disabled && styles.disabled, style, large && styles.large]}
  >
    <Icon icon={icons.ImagePlus} size={sizes.spacing.s24} colorVariant="default" />
    <Text.Body variant="medium" color={colors.text.action}>
      Add Photo
    </Text.Body>
  </Pressable>
);

/**
 * The height follows from the width: a button 300 wide is 225 high at 4 / 3, and 150 high in the
 * large form.
 */
const styles = StyleSheet.create({
  button: {
    width: '100%',
    aspectRatio: 4 / 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: sizes.border.width.s1,
    borderColor: colors.border.brand,
    borderRadius: sizes.border.radius.s8,
  },
  disabled: { opacity: 0.5 },
  large: { aspectRatio: 2 },
});
