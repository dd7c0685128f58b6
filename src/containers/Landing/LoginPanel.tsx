import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { navigate, SCREENS } from '@/navigation';
import { legacyColors } from '@/theme';

import { GuestLogin } from './GuestLogin';
import { LOGIN_COMPONENT_TYPES, type LoginComponentType } from './loginComponentTypes';
import { LoginSocial } from './LoginSocial';
import { Terms } from './Terms';
import { TextIntro } from './TextIntro';
import { useGuestSignIn } from './useGuestSignIn';

interface Props {
  type?: LoginComponentType;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** What an account is good for, and all the ways in. */
export const LoginPanel = ({
  type = LOGIN_COMPONENT_TYPES.BOTTOM,
  style,
  testID = 'login-panel',
}: Props) => {
  const guestIn = useGuestSignIn();
  const isModal = type === LOGIN_COMPONENT_TYPES.MODAL;

  return (
    <View testID={testID} style={[styles.panel, isModal && styles.modal, style]}>
      <View style={[styles.backdrop, isModal && styles.modalBackdrop]} />
      <TextIntro />
      <LoginSocial handleEmail={() => navigate(SCREENS.LOGIN)} />
      {!isModal && <GuestLogin guestIn={guestIn} />}
      <Terms handlePress={() => navigate(SCREENS.TERMS)} />
    </View>
  );
};

const { color, loginBackgroundColor } = legacyColors;
const styles = StyleSheet.create({
  panel: {
    width: '100%',
    alignItems: 'center',
    padding: 20,
    borderTopLeftRadius: 25,
    borderTopRightRadius: 25,
    overflow: 'hidden',
  },
  modal: {
    borderBottomLeftRadius: 25,
    borderBottomRightRadius: 25,
    backgroundColor: color.gray0,
  },
  backdrop: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    backgroundColor: loginBackgroundColor,
  },
  modalBackdrop: { backgroundColor: color.gray0 },
});
