import { useEffect, useState } from 'react';

import { useAppSelector } from '@/store/hooks';

/** By then the device has found its position, or will not find it. */
const LONGEST_WAIT_MS = 7000;

/** Whether the device's position may still come: until then nobody can say that nothing is near. */
export const useIsPositionPending = (): boolean => {
  const { initialized, enabled, available, lat } = useAppSelector(
    ({ app }) => app.permissions.location,
  );
  const isPending = !initialized || (enabled && available && lat === '');
  const [isOver, setIsOver] = useState(false);

  useEffect(() => {
    if (!isPending) return undefined;
    const timer = setTimeout(() => setIsOver(true), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, [isPending]);

  return isPending && !isOver;
};
