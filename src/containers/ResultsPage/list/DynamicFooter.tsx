import { useDeferredValue } from 'react';

import { ErrorButton } from '@/shared/components/messages/ErrorButton';

import { LoadingCard } from './LoadingCard';

interface DynamicFooterProps {
  isLoading: boolean;
  nextPageError?: string;
  getNextPage: () => void;
}

/** What stands below the last result. */
export const DynamicFooter = ({ isLoading, nextPageError, getNextPage }: DynamicFooterProps) => {
  // Out of sight while the list scrolls: it may wait, and often the page is there before it.
  const isSkeletonDue = useDeferredValue(isLoading);

  if (isLoading && isSkeletonDue) return <LoadingCard />;
  if (!nextPageError) return null;
  return (
    <ErrorButton
      message="Trouble Loading More Boats."
      actionText="Try Again?"
      handlePress={getNextPage}
    />
  );
};
