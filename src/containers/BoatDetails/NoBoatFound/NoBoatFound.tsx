/*
 * Renders the fixed not-available text, the same for every boatId.
 */
import { ThemedText } from '@/theme';

import { BOAT_ERRORS } from '../constants';

export const NoBoatFound = (_props: { boatId: string }) => (
  <ThemedText variant="bodyDefault">{BOAT_ERRORS.NOT_AVAILABLE}</ThemedText>
);
