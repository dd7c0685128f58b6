/*
 * Offers the buttons that fit the dialog's current state and passes each press to a handler from
 * the caller. A photo waiting to be sent gets a submit button and a way to pick another; the two
 * failures get one button each. In the other states the row is empty, but the footer itself is
 * still drawn, so its padding remains below the body.
 */
import Check from 'lucide-react-native/icons/check';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { Text } from '@/components/texts/Text';
import { legacyColors } from '@/theme';

import { ModalState } from './useModalState';

const { color, background } = legacyColors.buttons.primary;

interface ButtonProps {
  label: string;
  onPress: () => void;
}

/**
 * The icon's type is borrowed from one of the icons, so any icon of that shape fits. The test ID
 * is the same whatever the label, so it finds the main button in each state that has one.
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
    hitSlop={4}
    style={[styles.button, styles.primary]}
    onPress={onPress}
  >
    <Icon size={20} color={color} />
    <Text style={[styles.label, styles.primaryLabel]}>{label}</Text>
  </TouchableOpacity>
);

const SecondaryActionButton = ({ label, onPress }: ButtonProps) => (
  <TouchableOpacity
    testID="try-another-button"
    accessibilityRole="button"
    accessibilityLabel={label}
    hitSlop={4}
    style={styles.button}
    onPress={onPress}
  >
    <Text style={styles.label}>{label}</Text>
  </TouchableOpacity>
);

interface Props {
  currentState: ModalState;
  handleSubmit: () => void;
  handleTryAnother: () => void;
  handleTryAgain: () => void;
}

const Buttons = ({ currentState, handleSubmit, handleTryAnother, handleTryAgain }: Props) => {
  switch (currentState) {
    case ModalState.ASSET_LOADED:
      return (
        <>
          <PrimaryActionButton label="Submit Image" icon={Check} onPress={handleSubmit} />
          <SecondaryActionButton label="Try Another Photo" onPress={handleTryAnother} />
        </>
      );
    // Both failures offer a new photo, but through separate handlers, since each logs its own
    // event.
    case ModalState.ERROR:
      return (
        <PrimaryActionButton
          label="Try Another Photo"
          icon={RefreshCw}
          onPress={handleTryAnother}
        />
      );
    case ModalState.NOT_RECOGNIZED:
      return <PrimaryActionButton label="Try Again" icon={RefreshCw} onPress={handleTryAgain} />;
    // Nothing can be pressed here while a search runs or after it has matched; closing is left to
    // the title bar and the backdrop.
    default:
      return null;
  }
};

export const ModalFooter = (props: Props) => (
  <View testID="image-recognition-modal-footer" style={styles.footer}>
    <Buttons {...props} />
  </View>
);

/**
 * With a height of 40 and a hit slop of 4 on each side, a button answers touches over 48. A radius
 * of half the height gives it round ends.
 */
const styles = StyleSheet.create({
  footer: { alignItems: 'center', gap: 16, minHeight: 24, padding: 16 },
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
    fontSize: 16,
    fontWeight: '700',
    color: legacyColors.color.darkText,
  },
  primaryLabel: { letterSpacing: 1, color },
});
