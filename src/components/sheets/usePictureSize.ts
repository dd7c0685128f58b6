/*
 * Measures a remote picture whenever its address changes and scales the result to the current
 * window, returning undefined until a matching size is known or when measuring fails.
 */
import { useEffect, useState } from 'react';
import { Image, useWindowDimensions } from 'react-native';

const MARGIN = 24;

/** The size at which a remote picture just fits the window, once the picture was measured. */
export const usePictureSize = (address: string | null) => {
  const window = useWindowDimensions();
  const [natural, setNatural] = useState<{ address: string; width: number; height: number }>();

  useEffect(() => {
    if (!address) return undefined;
    let isCurrent = true;
    Image.getSize(
      address,
      (width, height) => isCurrent && setNatural({ address, width, height }),
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [address]);

  // The previous picture's size stays in state until the new one arrives, so its address must
  // match.
  if (!natural || natural.address !== address) return undefined;
  // The smaller ratio keeps both sides inside the window. It is not capped at 1, so small pictures
  // are enlarged.
  const scale = Math.min((window.width - MARGIN) / natural.width, window.height / natural.height);
  return { width: natural.width * scale, height: natural.height * scale };
};
