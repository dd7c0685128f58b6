/*
 * Renders a primary and a secondary button for the image search, either of which can be left out.
 * The defaults suit a photo that is ready to be submitted; for other situations the caller passes
 * its own labels and icon. The buttons come in a fragment, so the parent lays them out.
 */
import Check from 'lucide-react-native/icons/check';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { legacyColors } from '@/theme';

const { color, background } = legacyColors.buttons.primary;

export const ActionLabels = {
  SUBMIT: 'Submit Image',
  TRY_ANOTHER: 'Try Another Photo',
  TRY_AGAIN: 'Try Again',
} as const;

interface ButtonProps {
  label: string;
  onPress?: () => void;
}

/**
 * The icon is renamed because JSX takes a lower-case tag for a built-in element. The test ID stays
 * the same whatever the label says.
 */
const PrimaryActionButton = ({
  label,
  icon: Icon,
  onPress,
}: ButtonProps & { icon: typeof Check }) => (
  <TouchableOpacity
    testID="submit-button"
    accessibilityRole="button"
    accessibilityLabel={label}
    style={[styles.button, styles.primary]}
    onPress={onPress}
  >
    <Icon size={20} color={color} />
    <Text style={[styles.label, styles.primaryLabel]}>{label}</Text>
  </TouchableOpacity>
);

const TryAnotherButton = ({ label, onPress }: ButtonProps) => (
  <TouchableOpacity
    testID="try-another-button"
    accessibilityRole="button"
    accessibilityLabel={label}
    style={styles.button}
    onPress={onPress}
  >
    <Text style={styles.label}>{label}</Text>
  </TouchableOpacity>
);

/**
 * An omitted label is not the same as null: undefined takes the default, so the button appears,
 * while null or an empty string hides it.
 */
interface Props {
  /** Null leaves the button out. */
  primaryActionLabel?: string | null;
  primaryActionIcon?: typeof Check;
  onPrimaryAction?: () => void;
  /** Null leaves the button out. */
  secondaryActionLabel?: string | null;
  onSecondaryAction?: () => void;
}

export const ActionButtons = ({
  primaryActionLabel = ActionLabels.SUBMIT,
  primaryActionIcon = Check,
  onPrimaryAction,
  secondaryActionLabel = ActionLabels.TRY_ANOTHER,
  onSecondaryAction,
}: Props) => (
  <>
    {!!primaryActionLabel && (
      <PrimaryActionButton
        label={primaryActionLabel}
        icon={primaryActionIcon}
        onPress={onPrimaryAction}
      />
    )}
    {!!secondaryActionLabel && (
      <TryAnotherButton label={secondaryActionLabel} onPress={onSecondaryAction} />
    )}
  </>
);

/**
 * Half of the height as radius gives the buttons round ends. `primaryLabel` has to follow `label`
 * in the style array, since its colour replaces the dark one.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 40,
    paddingHorizontal: 24,
    borderRadius: 20,
  },
  primary: { backgroundColor: background },
  label: {
    fontFamily: legacyColors.fonts.sfProDisplay,
    fontSize: 16,
    fontWeight: '700',
    color: legacyColors.color.darkText,
  },
  primaryLabel: { letterSpacing: 1, color },
});
