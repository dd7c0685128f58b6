/*
 * Draws a screen's top bar: a control on the left, a title in the middle and an optional text
 * action on the right. The two controls are positioned absolutely, so the title stays centred
 * whichever of them is present. The left one calls `onBack` if given and otherwise goes back in
 * the navigation.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, TouchableOpacity, View, type TextProps, type ViewProps } from 'react-native';

import { legacyColors } from '@/theme';

import { icons } from '../icons';
import { DecorativeText } from '../texts/DecorativeText';
import { Text } from '../texts/Text';

interface Props {
  title: string;
  /** Called by the left control instead of going back. */
  onBack?: () => void;
  /** The left control is a close cross at the start of a flow and a back arrow further in. */
  atStart?: boolean;
  onAction?: () => void;
  /**
   * An empty text leaves out the right control, even if `onAction` is given.
   */
  actionText?: string;
  /**
   * Removes the left control, as `hiddenLeftButton` does; an action with a text still appears.
   */
  titleOnly?: boolean;
  hiddenLeftButton?: boolean;
  capitaliseTitle?: boolean;
  titleStyle?: TextProps['style'];
  wapperStyle?: ViewProps['style'];
  variant?: 'default' | 'newPrimary';
}

export const Header = ({
  title,
  onBack,
  atStart = true,
  onAction,
  actionText = '',
  titleOnly = false,
  hiddenLeftButton = false,
  capitaliseTitle = true,
  titleStyle,
  wapperStyle,
  variant = 'default',
}: Props) => {
  // Called even when `onBack` is given, so the header has to be rendered inside a navigator.
  const navigation = useNavigation();
  // On the first screen there is nothing to go back to, and the press does nothing.
  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack();
  };

  return (
    <View style={[styles.bar, wapperStyle]}>
      {!titleOnly && !hiddenLeftButton && (
        <TouchableOpacity
          testID="close_button"
          accessibilityRole="button"
          accessibilityLabel={atStart ? 'Close' : 'Back'}
          onPress={onBack ?? goBack}
          style={[styles.side, styles.left]}
        >
          {atStart ? (
            <icons.CloseButtonIcon width={18} height={18} fill={legacyColors.header.dark} />
          ) : (
            <icons.BackButtonIcon width={15} height={15} color="#139af3" />
          )}
        </TouchableOpacity>
      )}
      <DecorativeText
        testID="header_title"
        role="heading"
        numberOfLines={1}
        style={[
          styles.title,
          variant === 'newPrimary' ? styles.newPrimaryTitle : styles.defaultTitle,
          actionText !== '' && styles.titleBesideAction,
          titleStyle,
        ]}
      >
        {capitaliseTitle ? title.toUpperCase() : title}
      </DecorativeText>
      {actionText !== '' && (
        <TouchableOpacity
          testID="header_action_button"
          accessibilityRole="button"
          onPress={onAction}
          style={[styles.side, styles.right]}
        >
          <Text numberOfLines={1} style={styles.action}>
            {actionText}
          </Text>
        </TouchableOpacity>
      )}
    </View>
  );
};

/**
 * The margins keep the title clear of the controls, counted with the bar's padding of 15. Beside
 * an action, 15 + 85 = 100, just the width of a `side`. Otherwise 15 + 28 = 43, while the close
 * cross ends at 15 + 18 = 33. A change to one of these widths affects the others.
 */
const styles = StyleSheet.create({
  bar: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 50,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: legacyColors.border,
    backgroundColor: legacyColors.card,
  },
  side: {
    position: 'absolute',
    top: 0,
    zIndex: 1,
    width: 100,
    height: 50,
    justifyContent: 'center',
  },
  left: { left: 0, alignItems: 'flex-start', paddingLeft: 15 },
  right: { right: 0, alignItems: 'flex-end', paddingRight: 15 },
  title: { flexShrink: 1, marginHorizontal: 28, textAlign: 'center' },
  titleBesideAction: { marginHorizontal: 85 },
  defaultTitle: { color: legacyColors.dark, fontSize: 15 },
  newPrimaryTitle: {
    color: legacyColors.color.text,
    fontSize: 18,
    fontStyle: 'normal',
    fontWeight: '700',
  },
  action: {
    color: legacyColors.accent,
    fontSize: 14,
    textAlign: 'right',
  },
});
