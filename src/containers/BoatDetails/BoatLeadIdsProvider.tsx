import { createContext, use, useMemo, useState, type PropsWithChildren } from 'react';

import { useAppSelector } from '@/store/hooks';

type BoatId = number | string | undefined;

/** The boats whose sellers the user has written to. */
interface BoatLeadIds {
  hasBoatLead: (id: BoatId) => boolean;
  addInteractedBoatLeadId: (id: BoatId) => void;
}

const BoatLeadIdsContext = createContext<BoatLeadIds | null>(null);

export const useBoatLeadIds = (): BoatLeadIds => {
  const leads = use(BoatLeadIdsContext);
  if (!leads) throw new Error('useBoatLeadIds must be used within BoatLeadIdsProvider');
  return leads;
};

const NO_LEADS: ReadonlySet<string> = new Set();
const toKey = (id?: number | string) => String(id ?? '');

/** Remembers, as long as its screen lives, whose sellers the user has written to. */
export const BoatLeadIdsProvider = ({ children }: PropsWithChildren) => {
  const isLoggedIn = useAppSelector(({ auth }) => auth.isLoggedIn);
  const [ids, setIds] = useState(NO_LEADS);
  // What one user did says nothing about the next one.
  if (!isLoggedIn && ids.size > 0) setIds(NO_LEADS);

  const leads = useMemo<BoatLeadIds>(
    () => ({
      hasBoatLead: (id) => ids.has(toKey(id)),
      addInteractedBoatLeadId: (id) => {
        const key = toKey(id);
        if (key) setIds((known) => (known.has(key) ? known : new Set(known).add(key)));
      },
    }),
    [ids],
  );

  return <BoatLeadIdsContext value={leads}>{children}</BoatLeadIdsContext>;
};
