/*
 * Draws the icons of the icons object at five sizes, one row for each, then those with a size of
 * their own, then a ThemedIcon for each token. The rows come from the object itself, so an added
 * icon appears without a change here.
 */
import Anchor from 'lucide-react-native/icons/anchor';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { icons, type IconProps } from '@/components/icons';
import { ThemedIcon } from '@/components/icons/ThemedIcon';
import { icon, semanticColors, spacing, ThemedText, type IconToken } from '@/theme';

import { Section, Specimen } from '../Specimen';

const SIZES = [12, 16, 20, 24, 40];
/**
 * Drawn once, without a size, in a group of their own. The names must equal the keys in icons:
 * after a renaming, the icon would move to the sized rows.
 */
const OWN_SIZE = ['QMLogoSystemMessage', 'IsolationMode', 'ErrorIcon', 'WifiRangeIcon'];
/**
 * The cast gives the different icons one common props type, so that a single loop can render them.
 */
const entries = Object.entries(icons) as [string, ComponentType<IconProps>][];

export default function Icons() {
  return (
    <Section title={`Icons (${entries.length})`}>
      {entries
        .filter(([name]) => !OWN_SIZE.includes(name))
        .map(([name, Icon]) => (
          <View key={name} style={styles.row}>
            <ThemedText
              variant="tooltip"
              color={semanticColors.basic.text.tertiary}
              style={styles.name}
              numberOfLines={1}
            >
              {name}
            </ThemedText>
            {SIZES.map((size) => (
              <Icon key={size} size={size} />
            ))}
          </View>
        ))}
      <Specimen title="At their own size">
        <View style={styles.own}>
          {entries
            .filter(([name]) => OWN_SIZE.includes(name))
            .map(([name, Icon]) => (
              <Icon key={name} />
            ))}
        </View>
      </Specimen>
      <Specimen title="ThemedIcon">
        <View style={styles.own}>
          {(Object.keys(icon) as IconToken[]).map((token) => (
            <ThemedIcon key={token} token={token} icon={token === 'xxl' ? undefined : Anchor} />
          ))}
        </View>
      </Specimen>
    </Section>
  );
}

/**
 * The fixed width of name keeps the sizes in columns; a longer name is cut to one line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s12 },
  name: { width: 150 },
  own: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.md },
});
