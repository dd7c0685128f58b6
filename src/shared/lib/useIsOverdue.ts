import { useEffect, useState } from 'react';

/** Whether something that is pending has been so for longer than the limit. */
export const useIsOverdue = (isPending: boolean, limitMs: number): boolean => {
  const [isOver, setIsOver] = useState(false);

  useEffect(() => {
    if (!isPending) return undefined;
    const timer = setTimeout(() => setIsOver(true), limitMs);
    return () => clearTimeout(timer);
  }, [isPending, limitMs]);

  return isPending && isOver;
};
