import { Image, type ImageProps, type ImageSource } from 'expo-image';
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';

import { images, legacyColors } from '@/theme';

import { findLoadedCrop, rememberCrop } from './loadedCrops';
import { useLoadFailure } from './useLoadFailure';

/** An address, or a picture that comes with the app. */
type Fallback = string | number;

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
  const [hasFailed, fail] = useLoadFailure(source ?? undefined);
  const standIn = useMemo(() => {
    const crop = source ? findLoadedCrop(source) : undefined;
    return crop === source ? undefined : crop;
  }, [source]);
  // The stand-in can fail too: it may have been evicted from the image cache.
  const [hasStandInFailed, failStandIn] = useLoadFailure(standIn);
  const fallback = (!hasStandInFailed && standIn) || foldbackSource;
  const shown = useMemo((): ImageSource | number => {
    const address = source && !hasFailed ? source : fallback;
    return typeof address === 'string' ? { uri: address } : address;
  }, [source, hasFailed, fallback]);

  return (
    <Image
      testID="error_resilient_image"
      source={shown}
      placeholder={standIn}
      placeholderContentFit={contentFit}
      onLoad={() => {
        if (source && !hasFailed) rememberCrop(source);
      }}
      onError={source && !hasFailed ? fail : failStandIn}
      contentFit={contentFit}
      cachePolicy="memory-disk"
      priority="normal"
      recyclingKey={typeof shown === 'number' ? null : shown.uri}
      // Photos get a background colour while they load; logos do not, as they may be transparent.
      style={[contentFit === 'cover' && styles.ground, style]}
      {...image}
    />
  );
};

const styles = StyleSheet.create({ ground: { backgroundColor: legacyColors.gray } });
