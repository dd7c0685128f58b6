import { Asset } from 'expo-asset';
import type { ImageBackgroundProps } from 'expo-image';
import { useLayoutEffect, useRef, type CSSProperties, type SyntheticEvent } from 'react';
import { View } from 'react-native';

const fill: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%' };

const addressOf = (source: ImageBackgroundProps['source']) => {
  if (typeof source === 'object' && source && 'uri' in source) return source.uri;
  return Asset.fromModule(source as number).uri;
};

/** What has been shown before needs no fade. */
const shown = new Set<string>();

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
  const address = addressOf(source);
  const picture = useRef<HTMLImageElement>(null);
  // A recycled card keeps its element, which would show the former picture until the next is there.
  useLayoutEffect(() => {
    const opacity = shown.has(address ?? '') ? '1' : '0';
    Object.assign(picture.current!.style, { transition: 'none', opacity });
  }, [address]);

  const handleLoad = ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
    if (address) shown.add(address);
    Object.assign(currentTarget.style, { transition: 'opacity 300ms', opacity: '1' });
    onLoadEnd?.();
  };
  const handleError = () => {
    onError?.({ error: `Failed to load image from url: ${address}` });
    onLoadEnd?.();
  };
  return (
    <View style={style}>
      <img
        ref={picture}
        data-testid={testID}
        alt={accessibilityLabel}
        src={address}
        decoding="async"
        draggable={false}
        style={{ ...fill, objectFit: contentFit }}
        onLoad={handleLoad}
        onError={handleError}
      />
      {children}
    </View>
  );
};
