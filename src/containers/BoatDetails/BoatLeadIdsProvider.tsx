import { useQueryClient } from '@tanstack/react-query';
import { createContext, use, useMemo, useState, type PropsWithChildren } from 'react';

import { inboxKeys, useConversations, type Conversation } from '@/queries/inbox';
import { useAppSelector } from '@/store/hooks';

type BoatId = number | string | undefined;

/** The boats whose sellers the user has written to. */
interface BoatLeadIds {
  hasBoatLead: (id: BoatId) => boolean;
  getConversationByBoatId: (id: BoatId) => Conversation | undefined;
  addInteractedBoatLeadId: (id: BoatId) => void;
}

const BoatLeadIdsContext = createContext<BoatLeadIds | null>(null);

export const useBoatLeadIds = (): BoatLeadIds => {
  const leads = use(BoatLeadIdsContext);
  if (!leads) throw new Error('useBoatLeadIds must be used within BoatLeadIdsProvider');
  return leads;
};

const NO_LEADS: ReadonlySet<string> = new Set();
const toKey = (id: BoatId) => String(id ?? '');

/** Combines the inbox with leads sent while this screen is mounted, which it may not list yet. */
export const BoatLeadIdsProvider = ({ children }: PropsWithChildren) => {
  const queryClient = useQueryClient();
  const user = useAppSelector(({ auth }) => auth.isLoggedIn && auth.user.email);
  const { data: conversations } = useConversations();
  const [ids, setIds] = useState(NO_LEADS);
  const [writer, setWriter] = useState(user);
  // Forget the locally recorded leads when the user changes, also from or to a guest.
  if (user !== writer) {
    setWriter(user);
    setIds(NO_LEADS);
  }

  const leads = useMemo<BoatLeadIds>(() => {
    const known = new Map(conversations?.map((one) => [toKey(one.metadata?.imtId), one]));
    known.delete('');
    return {
      hasBoatLead: (id) => known.has(toKey(id)) || ids.has(toKey(id)),
      getConversationByBoatId: (id) => known.get(toKey(id)),
      addInteractedBoatLeadId: (id) => {
        const key = toKey(id);
        if (key) setIds((marked) => (marked.has(key) ? marked : new Set(marked).add(key)));
        void queryClient.invalidateQueries({ queryKey: inboxKeys.conversations });
      },
    };
  }, [conversations, ids, queryClient]);

  return <BoatLeadIdsContext value={leads}>{children}</BoatLeadIdsContext>;
};
