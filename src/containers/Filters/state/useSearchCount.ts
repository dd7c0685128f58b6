import { useEffect, useState } from 'react';

import { useIsOverdue } from '@/lib/useIsOverdue';
import { useFacets, type FacetsParams } from '@/queries/facets';
import { useAppSelector } from '@/store/hooks';

const TYPING_PAUSE_MS = 250;

/** Whether a text has only just been typed. An emptied field needs no wait. */
const useIsTyping = (text = ''): boolean => {
  const [settled, setSettled] = useState(text);
  useEffect(() => {
    const pause = setTimeout(() => setSettled(text), TYPING_PAUSE_MS);
    return () => clearTimeout(pause);
  }, [text]);
  return text !== '' && text !== settled;
};

/** How long the count is shown as loading, at most. */
const PATIENCE_MS = 5000;

/** What an edited search finds, and what it can still be narrowed to. */
export const useSearchCount = (search: FacetsParams['search']) => {
  const settings = useAppSelector((state) => state.settings.settings);
  const location = useAppSelector(({ app }) => app.permissions.location);
  const isTyping = useIsTyping(search.queryParams.zip);
  const { data, isLoading, errorUpdateCount } = useFacets({
    search,
    settings,
    location,
    enabled: !isTyping,
  });
  // After a failure the next tries go on behind the scenes.
  const isCounting = !data && (isTyping || (isLoading && errorUpdateCount === 0));
  const isOverdue = useIsOverdue(isCounting, PATIENCE_MS);
  return { data, isLoading: isCounting && !isOverdue };
};
