/*
 * Draws one photo on a black page as large as the window and lets it be zoomed and moved. The
 * gesture hook supplies both halves: the gesture goes to the detector around the page, and the
 * animated style goes to the view around the picture. The page itself stays still and clips what a
 * zoomed photo pushes past its edges.
 */
import { Image } from 'expo-image';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import { IMAGE_SIZES, normalizeBoatImageUrl, type ImageSourceObject } from '@/utils/images';

import { usePhotoGestures, type PhotoGestureOptions } from './usePhotoGestures';

interface Props extends PhotoGestureOptions {
  item: ImageSourceObject;
  label: string;
}

/** One photo on a page of its own. */
export const ImageItem = ({ item, label, ...options }: Props) => {
  const { gesture, photoStyle } = usePhotoGestures(options);
  const { height } = useWindowDimensions();

  return (
    <GestureDetector gesture={gesture}>
      <View
        testID="fullscreen_gallery_image_item"
        collapsable={false}
        style={[styles.page, { width: options.width, height }]}
      >
        <Animated.View style={[styles.photo, photoStyle]}>
          {/* The small picture is there already; the sharp one is kept whole for zooming. */}
          <Image
            accessibilityLabel={label}
            source={{ uri: normalizeBoatImageUrl(item.uri, IMAGE_SIZES.FULL_SCREEN) }}
            placeholder={item.source}
            contentFit="contain"
            placeholderContentFit="contain"
            allowDownscaling={false}
            cachePolicy="disk"
            style={styles.photo}
          />
        </Animated.View>
      </View>
    </GestureDetector>
  );
};

const styles = StyleSheet.create({
  page: { overflow: 'hidden', backgroundColor: 'black' },
  photo: { flex: 1 },
});
