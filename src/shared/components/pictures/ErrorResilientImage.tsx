import { Image, type ImageProps } from 'expo-image';
import { useMemo } from 'react';

import { images } from '@/theme';

import { useErrorResilientImage, type Fallback } from './useErrorResilientImage';

export interface ErrorResilientImageProps extends Omit<ImageProps, 'source'> {
  source?: string | null;
  foldbackSource?: Fallback;
}

export const ErrorResilientImage = ({
  source,
  foldbackSource = images.placeholder,
  contentFit = 'cover',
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
      {...image}
    />
  );
};
