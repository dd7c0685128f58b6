import { createContext, use } from 'react';
import type { SharedValue } from 'react-native-reanimated';

/** What sheet, body, footer and gallery of one screen tell each other. */
export interface PullableContent {
  isOpenedHandle: SharedValue<boolean>;
  isMovingHandle: SharedValue<boolean>;
  displayFooter: SharedValue<boolean>;
  /** How far the body is scrolled. */
  scrollViewRefContentY: SharedValue<number>;
  onChangeOpenHandle: (opened: boolean) => void;
  onChangeScrollViewContentOffset: (y: number) => void;
}

export const PullableContentContext = createContext<PullableContent | null>(null);

export const usePullableContent = (): PullableContent => {
  const content = use(PullableContentContext);
  if (!content) {
    throw new Error('usePullableContent must be used within a PullableContentProvider');
  }
  return content;
};

type BoatId = number | string | undefined;

/** The boats whose sellers the user has written to. */
export interface BoatLeadIds {
  hasBoatLead: (id: BoatId) => boolean;
  addInteractedBoatLeadId: (id: BoatId) => void;
}

export const BoatLeadIdsContext = createContext<BoatLeadIds | null>(null);

export const useBoatLeadIds = (): BoatLeadIds => {
  const leads = use(BoatLeadIdsContext);
  if (!leads) throw new Error('useBoatLeadIds must be used within BoatLeadIdsProvider');
  return leads;
};
