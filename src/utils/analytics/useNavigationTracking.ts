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

/** Parameters that a page clears by itself, once it has done what they ask for. */
const REQUESTS = ['nlpPending', 'openFilters'];

/** A parameter that is gone makes no new page. */
const isNewPage = ({ page, params }: Visit, previous?: Visit) =>
  page !== previous?.page ||
  Object.keys(params).some(
    (name) =>
      !REQUESTS.includes(name) &&
      params[name] !== undefined &&
      !isEqual(params[name], previous.params[name]),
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
