/*
 * Chooses the end of the results list: placeholders while loading, a retry button after an error,
 * otherwise nothing.
 */
import { ErrorButton } from '@/shared/components/ErrorButton';

import { LoadingCard } from './LoadingCard';

interface DynamicFooterProps {
  isLoading: boolean;
  nextPageError?: string;
  getNextPage: () => void;
}

/** What stands below the last result. */
export const DynamicFooter = ({ isLoading, nextPageError, getNextPage }: DynamicFooterProps) => {
  // Loading is checked first, so an earlier error is hidden during a retry.
  if (isLoading) return <LoadingCard />;
  if (!nextPageError) return null;
  return (
    <ErrorButton
      message="Trouble Loading More Boats."
      actionText="Try Again?"
      handlePress={getNextPage}
    />
  );
};
