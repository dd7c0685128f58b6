import { Image, type ImageProps, type ImageSource } from 'expo-image';
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';

import { images, legacyColors } from '@/theme';

/** An address, or a picture that comes with the app. */
type Fallback = string | number;

/**
 * Shows the fallback once a picture failed to load. Given the `source` too, it tries again as soon
 * as another picture is asked for, as in a recycled row.
 */
const useErrorResilientImage = (fallback: Fallback, source?: string) => {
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

interface ErrorResilientImageProps extends Omit<ImageProps, 'source'> {
  source?: string | null;
  foldbackSource?: Fallback;
}

export const ErrorResilientImage = ({
  source,
  foldbackSource = images.placeholder,
  contentFit = 'cover',
  style,
  ...image
}: ErrorResilientImageProps) => {
  const { getSource, handleError } = useErrorResilientImage(foldbackSource, source ?? undefined);
  const shown = useMemo(() => getSource(source), [getSource, source]);

  return (
    <Image
      testID="error_resilient_image"
      source={shown}
      onError={handleError}
      contentFit={contentFit}
      cachePolicy="memory-disk"
      priority="normal"
      recyclingKey={typeof shown === 'number' ? null : shown.uri}
      // A photo on its way leaves no hole; a logo may be transparent.
      style={[contentFit === 'cover' && styles.ground, style]}
      {...image}
    />
  );
};

const styles = StyleSheet.create({ ground: { backgroundColor: legacyColors.gray } });
