import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { legacyColors } from '@/theme';

import { AdditionalBoats } from './AdditionalBoats';

const INSET = 16;

/** A strip of boats on a card as wide as the page; without boats there is none. */
export const FurtherBoats = (boats: ComponentProps<typeof AdditionalBoats>) =>
  boats.data.length > 0 && (
    <View style={styles.card}>
      <AdditionalBoats {...boats} bleed={INSET} />
    </View>
  );

const styles = StyleSheet.create({
  card: { paddingHorizontal: INSET, paddingBottom: 16, backgroundColor: legacyColors.card },
});
