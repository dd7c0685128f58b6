/*
 * Moves a guest's data to the account once the app is initialised, trying at once and again at
 * each change of the network. A migration that returns true invalidates the liked boats and saved
 * searches, so that both are fetched afresh.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { network } from '@/platform/network';
import { boatKeys } from '@/queries/boats';
import { migrateUserDataToServer } from '@/queries/guestData';
import { savedSearchesKeys } from '@/queries/savedSearches';
import { useHasAccount } from '@/store/hooks';

/** Gives an account what the device kept for a guest, as soon as there is a connection. */
export const useGuestDataMigration = (isInitialized: boolean): void => {
  const queryClient = useQueryClient();
  const hasAccount = useHasAccount();

  useEffect(() => {
    if (!isInitialized || !hasAccount) return undefined;
    const migrate = async () => {
      // Only exactly `false` counts as offline; with another value the attempt goes ahead.
      if (network.getState() === false || !(await migrateUserDataToServer())) return;
      void queryClient.invalidateQueries({ queryKey: boatKeys.liked });
      void queryClient.invalidateQueries({ queryKey: savedSearchesKeys.all });
    };
    void migrate();
    return network.onChange(() => void migrate());
  }, [queryClient, isInitialized, hasAccount]);
};
