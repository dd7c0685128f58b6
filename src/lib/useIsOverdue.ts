import { useEffect, useState } from 'react';

/** Whether something has been under way for longer than the limit. */
export const useIsOverdue = (isUnderWay: boolean, limitMs: number): boolean => {
  const [isOverdue, setIsOverdue] = useState(false);
  useEffect(() => {
    if (!isUnderWay) return undefined;
    const timer = setTimeout(() => setIsOverdue(true), limitMs);
    return () => {
      clearTimeout(timer);
      setIsOverdue(false);
    };
  }, [isUnderWay, limitMs]);
  return isOverdue;
};
