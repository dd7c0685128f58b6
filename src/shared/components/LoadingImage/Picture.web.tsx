/*
 * Draws a picture in the browser as two stacked images: a shared placeholder below, and the real
 * one above it, which starts transparent. The load handler writes the opacity straight onto the
 * element, so the fade needs no React state.
 */
import { Asset } from 'expo-asset';
import type { ImageBackgroundProps } from 'expo-image';
import type { CSSProperties, SyntheticEvent } from 'react';
import { View } from 'react-native';

import { images } from '@/theme';

const fill: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%' };
const hidden: CSSProperties = { ...fill, opacity: 0, transition: 'opacity 300ms' };

// One element for all: a recycled card leaves it alone.
const standIn = (
  <img alt="" src={Asset.fromModule(images.blur).uri} style={{ ...fill, objectFit: 'cover' }} />
);

const addressOf = (source: ImageBackgroundProps['source']) => {
  if (typeof source === 'object' && source && 'uri' in source) return source.uri;
  return Asset.fromModule(source as number).uri;
};

/** A browser loads and fades a plain picture by itself, without a render for each step. */
export const Picture = ({
  source,
  style,
  contentFit,
  testID,
  accessibilityLabel = '',
  onLoadEnd,
  onError,
  children,
}: ImageBackgroundProps) => {
  // Also the key of the image: a new address mounts a new element at opacity 0, instead of keeping
  // the '1' written by the last load.
  const address = addressOf(source);
  const handleLoad = ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
    currentTarget.style.opacity = '1';
    onLoadEnd?.();
  };
  // A failed picture stays transparent, so the placeholder remains in view. `onLoadEnd` runs here
  // too, so a caller waiting for the end hears of it either way.
  const handleError = () => {
    onError?.({ error: `Failed to load image from url: ${address}` });
    onLoadEnd?.();
  };
  return (
    <View style={style}>
      {standIn}
      <img
        key={address}
        data-testid={testID}
        alt={accessibilityLabel}
        src={address}
        loading="lazy"
        decoding="async"
        draggable={false}
        style={{ ...hidden, objectFit: contentFit }}
        onLoad={handleLoad}
        onError={handleError}
      />
      {children}
    </View>
  );
};
