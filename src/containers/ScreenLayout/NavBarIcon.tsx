/*
 * Draws one button's content for the bar: the icon with its news dot, and the title below it. A
 * single colour, chosen by active, goes to both the icon and the label.
 */
import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { Text } from '@/components/texts/Text';
import { legacyColors } from '@/theme';

import { NAV_BAR_ICONS } from './navBarIcons';
import { NavBadge } from './NavBadge';

const ACTIVE_COLOR = legacyColors.accent;
const INACTIVE_COLOR = legacyColors.font.placeHolder;

/**
 * Overrides the 32px width and height written in the SVG source.
 */
const SIZE = { width: 26, height: 26 };

interface Props {
  title: keyof typeof NAV_BAR_ICONS;
  active: boolean;
  showBadge?: boolean;
}

export const NavBarIcon = ({ title, active, showBadge = false }: Props) => {
  const color = active ? ACTIVE_COLOR : INACTIVE_COLOR;
  // "My Boats" becomes "my-boats". Only the first space is replaced, which is enough for the
  // present titles.
  const id = title.toLowerCase().replace(' ', '-');

  return (
    <>
      <View>
        <SvgXml xml={NAV_BAR_ICONS[title](color)} override={SIZE} />
        <NavBadge visible={showBadge} testID={`${id}-badge`} />
      </View>
      <Text
        testID={`${id}-text`}
        numberOfLines={1}
        maxFontSizeMultiplier={1.2}
        style={[styles.label, { color }]}
      >
        {title}
      </Text>
    </>
  );
};

const styles = StyleSheet.create({
  label: { fontSize: 14, fontWeight: '400' },
});
