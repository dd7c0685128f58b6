import isEqual from 'fast-deep-equal';
import { useState } from 'react';

import { PROVIDERS } from '@/constants/providers';
import type { ScreenName } from '@/navigation/pages';

import { LOGGER } from '../logging';
import { getCurrentRoute, getProvider } from './connection';
import { normalizeRouteName, trackScreenView } from './trackScreenView';

interface Visit {
  page: ScreenName;
  params: Record<string, unknown>;
}

function currentVisit(): Visit | undefined {
  const route = getCurrentRoute();
  return route?.name
    ? { page: normalizeRouteName(route.name), params: { ...route.params } }
    : undefined;
}

/** What a page is asked to do once makes no new page, and neither does a parameter that is gone. */
const isNewPage = (
  { page, params: { nlpPending, openFilters, ...params } }: Visit,
  previous?: Visit,
) =>
  page !== previous?.page ||
  Object.entries(params).some(
    ([name, value]) => value !== undefined && !isEqual(value, previous.params[name]),
  );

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
    handleNavigationStateChange: follow((visit) => isNewPage(visit, previous)),
  };
}

/** Callbacks for the root navigation container: each new page is reported once. */
export function useNavigationTracking() {
  const [tracker] = useState(createTracker);
  return tracker;
}
