/*
 * Holds the layout that loaded inbox rows and their placeholders share, so a change here moves
 * both alike.
 */
import { StyleSheet } from 'react-native';

export const rowStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 12,
    padding: 12,
    borderRadius: 12,
  },
  picture: { width: 56, height: 56, borderRadius: 27 },
  texts: { flex: 1, gap: 2 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
