import type { ImageSource } from 'expo-image';
import { useCallback, useState } from 'react';

/** An address, or a picture that comes with the app. */
export type Fallback = string | number;

/**
 * Shows the fallback once a picture failed to load. Given the `source` too, it tries again as soon
 * as another picture is asked for, as in a recycled row.
 */
export const useErrorResilientImage = (fallback: Fallback, source?: string) => {
  const [error, setError] = useState(false);
  const [triedSource, setTriedSource] = useState(source);
  if (triedSource !== source) {
    setTriedSource(source);
    setError(false);
  }

  const handleError = useCallback(() => setError(true), []);
  const getSource = useCallback(
    (address?: string | null): ImageSource | number => {
      if (address && !error) return { uri: address };
      return typeof fallback === 'string' ? { uri: fallback } : fallback;
    },
    [error, fallback],
  );
  return { error, handleError, getSource };
};
