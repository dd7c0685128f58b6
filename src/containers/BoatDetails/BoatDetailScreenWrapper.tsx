/*
 * Draws the boat page for the route's `boatId`, inside the providers whose state its parts share.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';

import { ScreenLayout } from '@/containers/ScreenLayout/ScreenLayout';

import { BoatDetailsScreen } from './BoatDetailsScreen';
import { BoatLeadIdsProvider } from './BoatLeadIdsProvider';
import { PullableContentProvider } from './sheet/PullableContentProvider';

type BoatRoute = RouteProp<{ singlelisting: { boatId: string } }, 'singlelisting'>;

export const BoatDetailScreenWrapper = () => {
  // The type is not checked at run time, so the id is still turned into a string below.
  const { boatId } = useRoute<BoatRoute>().params;
  return (
    <ScreenLayout>
      <BoatLeadIdsProvider>
        <PullableContentProvider>
          <BoatDetailsScreen boatId={String(boatId)} />
        </PullableContentProvider>
      </BoatLeadIdsProvider>
    </ScreenLayout>
  );
};
