/*
 * Draws status messages, either as a bare icon with text or on a coloured card, and supplies the
 * settings for a toast host. A toast type is looked up in KINDS, which gives the key for the
 * card's colours and the variant for the token; the token then picks its icon and icon colour by
 * that variant.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { primaryTheme } from '../theme';
import { Icon } from './Icon';
import { icons } from './icons';
import { Text } from './Text';

const { colors, sizes } = primaryTheme;
const { spacing, border, shadow, text: texts } = sizes;

const ICONS = { positive: icons.FilledCheck, negative: icons.FilledAlert, info: icons.FilledInfo };
type TokenVariant = keyof typeof ICONS;

/**
 * The type names differ from the theme's keys: error takes negative for both, while info draws its
 * card from default and its icon from info. The const assertion keeps the values literal, which
 * lets them index the theme's colours and ICONS under type checking.
 */
const KINDS = {
  success: { colors: 'positive', token: 'positive' },
  error: { colors: 'negative', token: 'negative' },
  info: { colors: 'default', token: 'info' },
} as const;
type ToastType = keyof typeof KINDS;

interface TokenProps {
  text: string;
  variant: TokenVariant;
  containerStyle?: ViewProps['style'];
}

/** A status icon and a line of text. */
export const ToastToken = ({ text, variant, containerStyle }: TokenProps) => (
  <View style={[styles.token, containerStyle]}>
    <View style={styles.icon}>
      <Icon icon={ICONS[variant]} size={texts.font.s16} color={colors.inlineHelper.icon[variant]} />
    </View>
    <Text.Body variant="smallDefault" color={colors.inlineHelper.text.default} style={styles.text}>
      {text}
    </Text.Body>
  </View>
);

/** A status icon and a line of text, on a card. */
export const ToastComponent = ({ text, type = 'info' }: { text: string; type?: ToastType }) => {
  const kind = KINDS[type];
  const look = {
    borderColor: colors.toast.border[kind.colors],
    backgroundColor: colors.toast.surface[kind.colors],
  };
  return (
    <View style={[styles.card, look]}>
      <ToastToken text={text} variant={kind.token} containerStyle={styles.cardToken} />
    </View>
  );
};

/**
 * Object.assign adds the members to ToastComponent itself and returns it, so Toast and
 * Toast.Component are the same function.
 */
export const Toast = Object.assign(ToastComponent, {
  Token: ToastToken,
  Component: ToastComponent,
});

/**
 * Called once per type while the module loads, so the host gets components of stable identity. A
 * toast without text1 shows its icon beside empty text.
 */
const kindOf = (type: ToastType) =>
  function HostedToast({ text1 = '' }: { text1?: string }) {
    return <ToastComponent text={text1} type={type} />;
  };

/** The configuration for the app's toast host. */
export const toastConfig = {
  config: { success: kindOf('success'), error: kindOf('error'), info: kindOf('info') },
  autoHide: true,
  visibilityTime: 4000,
  position: 'bottom',
} as const;

/**
 * On a card the token fills the row, and its text takes the width left beside the icon, so a long
 * message wraps.
 */
const styles = StyleSheet.create({
  token: { flexDirection: 'row', alignItems: 'center', gap: spacing.ms12 },
  icon: { width: spacing.s16, height: spacing.s16, alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1 },
  card: {
    width: '90%',
    flexDirection: 'row',
    alignItems: 'center',
    padding: spacing.s12,
    borderRadius: border.radius.s4,
    borderWidth: border.width.s1,
    shadowColor: colors.shadow.secondary,
    shadowOffset: { width: 0, height: shadow.offset.s4 },
    shadowOpacity: shadow.opacity['s0.08'],
    shadowRadius: shadow.radius.s4,
    elevation: shadow.elevation.s4,
  },
  cardToken: { flex: 1 },
});
