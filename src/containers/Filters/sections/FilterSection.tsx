import { StyleSheet, View, type ViewProps } from 'react-native';

import { legacyColors } from '@/theme';

/** The card of one section of the filters screen. */
export const FilterSection = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[styles.card, style]} />
);

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    gap: 12,
    paddingBottom: 16,
    borderBottomWidth: 2,
    borderBottomColor: legacyColors.gray,
    backgroundColor: legacyColors.card,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.06)',
  },
});
