/*
 * Holds what the small and the large card share: their props, the fallback name and the styles. A
 * change here affects both sizes.
 */
import { StyleSheet } from 'react-native';

import type { SavedSearchRecord } from '@/queries/savedSearches';
import { legacyColors } from '@/theme';

export interface CardProps {
  search: SavedSearchRecord;
  executeSearch: (search: SavedSearchRecord) => void;
  /** The row in the list. */
  idx: number;
}

/**
 * Shown for a search whose name is missing or empty; it is never stored as the name.
 */
export const UNNAMED = 'UNNAMED';

/**
 * Exported on its own because the icons take their colour as a prop and not from a style.
 */
export const linkColor = legacyColors.color.softAccent;

export const cardStyles = StyleSheet.create({
  card: {
    marginHorizontal: 12,
    marginTop: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: legacyColors.border,
    borderRadius: 10,
    backgroundColor: legacyColors.card,
  },
  smallCard: { minHeight: 101, gap: 6 },
  headerTitle: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  title: {
    fontSize: 16,
    lineHeight: 22,
    fontWeight: '600',
  },
  criteria: { color: legacyColors.color.greyText, fontSize: 14, lineHeight: 20 },
  row: { flexDirection: 'row' },
  value: { flex: 1 },
  footer: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 12 },
  footerItem: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  footerText: { color: linkColor, fontSize: 14, lineHeight: 20 },
});
