/*
 * Defines the layout for lists of saved items, from the scrolling content to the carousel rows and
 * the badge. The loading container covers its whole parent with an opaque fill if the background
 * colour is opaque, so it belongs on top of the list. The badge is 22 high with a radius of 11,
 * half its height, which makes its ends round.
 */
import { StyleSheet } from 'react-native';

import { legacyColors } from '@/theme';

/**
 * The background is shared by the content and the loading layer, so the two look alike.
 */
const { savedBackground, secondary, white } = legacyColors.color;

/** What the lists of saved searches and saved boats share. */
export const styles = StyleSheet.create({
  contentContainer: { flexGrow: 1, paddingBottom: 12, backgroundColor: savedBackground },
  loadingContainer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: savedBackground,
  },
  boatCardContainer: { marginHorizontal: 12, marginTop: 12 },
  container: { paddingVertical: 12 },
  title: { fontSize: 18, fontWeight: '600' },
  searchNameContainer: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12 },
  rightArrowIconContainer: { paddingHorizontal: 8 },
  carouselContainer: { marginTop: 12 },
  carouselContentContainer: { paddingHorizontal: 12 },
  pressable: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 30,
    marginHorizontal: 12,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: legacyColors.color.lightBlueBackground,
  },
  savedSearchCriteria: { flex: 1, fontSize: 16 },
  editIconContainer: { paddingLeft: 8 },
  newResultsBadge: {
    height: 22,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 11,
    backgroundColor: secondary,
  },
  newMatchesText: { color: white, fontSize: 12, fontWeight: '500' },
});
