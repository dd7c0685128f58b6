/*
 * Shapes of the popup and of the boats slice, whose request status lies flat beside its data.
 */
import type { RecentBoat } from '@/utils/boats/types';

import type { Status } from '../status';

export type PopupMessage = {
  id?: string;
  title?: string | null;
  message?: string | null;
  imageUrl?: string;
  hide?: boolean;
};

export type BoatsSliceState = Status & {
  /** Newest first. */
  recent: RecentBoat[];
  popupMessage: PopupMessage;
};
