/*
 * Lays out a centred title and description above a primary button, on a shadowed card inside a
 * padded container. Content and press handler come from the caller, and the component holds no
 * state.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { Button, type ButtonProps } from '../kit/Button';
import { Text } from '../kit/Text';
import { primaryTheme } from '../theme';
import { cardShadow } from './cardShadow';

const { colors, sizes } = primaryTheme;
const { spacing } = sizes;

interface Props {
  title: string;
  description: string;
  buttonText: string;
  onButtonPress: () => void;
  /**
   * Spread last on the button, so a variant, text or onPress given here replaces the one set by
   * the card.
   */
  buttonProps?: Partial<ButtonProps>;
  /**
   * Spread after the container's own style, so a style given here replaces the padding instead of
   * adding to it.
   */
  containerProps?: ViewProps;
}

/** A call to do one thing. */
export const ActionCard = ({
  title,
  description,
  buttonText,
  onButtonPress,
  buttonProps,
  containerProps,
}: Props) => (
  <View style={styles.container} {...containerProps}>
    <View style={styles.card}>
      <Text.Headline variant="CTA" style={styles.title}>
        {title}
      </Text.Headline>
      <Text.Body color={colors.text.secondary} style={styles.description}>
        {description}
      </Text.Body>
      <Button variant="primary" text={buttonText} onPress={onButtonPress} {...buttonProps} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  container: { padding: spacing.ms16 },
  card: {
    ...cardShadow,
    padding: spacing.ms20,
    borderRadius: sizes.border.radius.s4,
    backgroundColor: colors.surface.primary,
  },
  title: { textAlign: 'center', marginBottom: spacing.mvs4 },
  description: { textAlign: 'center', marginBottom: spacing.mvs24 },
});
