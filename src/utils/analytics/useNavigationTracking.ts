import isEqual from 'fast-deep-equal';
import { useState } from 'react';

import { PROVIDERS } from '@/constants/providers';
import type { ScreenName } from '@/navigation/pages';

import { LOGGER } from '../logging';
import { getCurrentRoute, getProvider } from './connection';
import { normalizeRouteName, trackScreenView } from './trackScreenView';

interface Visit {
  page: ScreenName;
  params?: object;
}

function currentVisit(): Visit | undefined {
  const route = getCurrentRoute();
  return route?.name ? { page: normalizeRouteName(route.name), params: route.params } : undefined;
}

function createTracker() {
  let previous: Visit | undefined;

  const follow = (isNew: (visit: Visit) => boolean) => () => {
    try {
      const visit = currentVisit();
      if (visit && isNew(visit)) {
        trackScreenView(visit.page, getProvider() !== PROVIDERS.GUEST, visit.params);
      }
      previous = visit;
    } catch (error) {
      LOGGER.error(error);
    }
  };

  return {
    handleOnReady: follow(() => true),
    handleNavigationStateChange: follow((visit) => !isEqual(visit, previous)),
  };
}

/** Callbacks for the root navigation container: each new page is reported once. */
export function useNavigationTracking() {
  const [tracker] = useState(createTracker);
  return tracker;
}
