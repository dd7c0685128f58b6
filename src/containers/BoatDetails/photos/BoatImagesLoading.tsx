/*
 * Fills the space below the safe area and header with three shimmering blocks, for use until
 * photos can be shown.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { WrappedShimmerPlaceholder } from '@/shared/components/layout/WrappedShimmerPlaceholder';
import { HEADER_HEIGHT } from '@/shared/constants/layout';

import { IMAGES_LOADING_TEST_ID } from '../testIds';

const BLOCKS = [0, 1, 2];
const CONTAINER = { testID: IMAGES_LOADING_TEST_ID };

export const BoatImagesLoading = () => {
  const { top } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  // Each block is as wide as the window and two thirds as high, so a width of 390 gives a height
  // of 260.
  return (
    <View style={[styles.column, { paddingTop: top + HEADER_HEIGHT }]}>
      {BLOCKS.map((block) => (
        <WrappedShimmerPlaceholder
          key={block}
          width={width}
          height={width / 1.5}
          shimmerContainerProps={CONTAINER}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ column: { gap: 5 } });
