import { useEffect, useState } from 'react';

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

/** What an edited search finds, and what it can still be narrowed to. */
export const useSearchCount = (search: FacetsParams['search']) => {
  const settings = useAppSelector((state) => state.settings.settings);
  const location = useAppSelector(({ app }) => app.permissions.location);
  const isTyping = useIsTyping(search.queryParams.zip);
  const { data, isLoading } = useFacets({ search, settings, location, enabled: !isTyping });
  return { data, isLoading: isLoading || (isTyping && !data) };
};
