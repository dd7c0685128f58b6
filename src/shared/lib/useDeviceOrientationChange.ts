import { useEffect, useRef } from 'react';

import { orientation } from '@/platform/orientation';

type Listener = Parameters<typeof orientation.onChange>[0];

/** Tells how the device is held each time that changes, while the calling screen is shown. */
export const useDeviceOrientationChange = (listener: Listener): void => {
  const latest = useRef(listener);
  useEffect(() => {
    latest.current = listener;
  });
  useEffect(() => orientation.onChange((held) => latest.current(held)), []);
};
