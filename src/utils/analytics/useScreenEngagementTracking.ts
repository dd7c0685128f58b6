import { useEffect, useEffectEvent } from 'react';

import { FIREBASE_EVENTS } from '@/constants/analytics';
import type { EventParams } from '@/platform/analytics';

import { describeUser, sendEvent } from './events';

/** Reports how long a screen was there, when it goes or takes another name. */
export const useScreenEngagementTracking = (pageName: string, extraParams?: EventParams): void => {
  const report = useEffectEvent((name: string, since: number) =>
    sendEvent(FIREBASE_EVENTS.USER_ENGAGEMENT, {
      engagement_time_msec: Date.now() - since,
      detailed_page_name: name,
      ...describeUser(),
      ...extraParams,
    }),
  );

  useEffect(() => {
    const since = Date.now();
    return () => report(pageName, since);
  }, [pageName]);
};
