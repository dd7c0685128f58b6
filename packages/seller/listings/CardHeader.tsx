/*
 * Shows a listing's picture as a pressable area, with pills for status and id laid over its bottom
 * edge. Skeleton covers the picture while the listing loads, and the pills wait until that ends.
 * The frame has a fixed height, so the placeholder has its full size before any picture has
 * arrived.
 */
import { Image, StyleSheet, View } from 'react-native';

import { PillID, PillStatus } from '../kit/Pill';
import { Pressable } from '../kit/Pressable';
import { Skeleton } from '../kit/Skeleton';
import { primaryTheme } from '../theme';
import { NoPicture } from './NoPicture';
import { ACTIVE, INACTIVE, type ListingCardItem } from './types';

const { colors, sizes } = primaryTheme;
const { spacing, border } = sizes;

interface Props extends ListingCardItem {
  /**
   * Turns off the press on the header as a whole.
   */
  isViewDetailsDisabled: boolean;
  onImagePress: () => void;
  testID: string;
  imageTestID: string;
}

/**
 * Partial, because a status may have no look; the lookup then gives undefined and no status pill
 * is drawn. An empty View takes its place, since space-between would otherwise move the id pill to
 * the left.
 */
const STATUS_LOOKS: Partial<Record<string, 'success' | 'error'>> = {
  [ACTIVE]: 'success',
  [INACTIVE]: 'error',
};

/** The listing's picture, with its status and its id. */
export const CardHeader = ({
  id,
  image,
  status,
  isLoading = false,
  isViewDetailsDisabled,
  onImagePress,
  testID,
  imageTestID,
}: Props) => {
  const look = STATUS_LOOKS[status];
  // The border style is passed only while loading, because Skeleton applies skeletonStyle until
  // its first layout even when nothing loads, and the border would show for a moment.
  return (
    <Pressable testID={testID} disabled={isViewDetailsDisabled} onPress={onImagePress}>
      <Skeleton isLoading={isLoading} skeletonStyle={isLoading && styles.placeholder}>
        <View style={[styles.frame, image === undefined && styles.withoutPicture]}>
          <View style={[styles.picture, status !== ACTIVE && styles.pale]}>
            {image === undefined ? (
              <NoPicture testID={imageTestID} />
            ) : (
              <Image
                testID={imageTestID}
                accessibilityIgnoresInvertColors
                source={{ uri: image }}
                resizeMode="cover"
                style={styles.picture}
              />
            )}
          </View>
        </View>
      </Skeleton>
      {!isLoading && (
        <View style={styles.pills}>
          {look ? <PillStatus label={status} status={look} textStyle={styles.status} /> : <View />}
          <PillID label={`ID #${id}`} />
        </View>
      )}
    </Pressable>
  );
};

/**
 * Without a picture, padding of 36 above and below leaves 103 of the frame's 175 for NoPicture.
 * Any status but active halves the opacity of what is in the frame, while the pills lie outside it
 * and keep their full strength.
 */
const styles = StyleSheet.create({
  // A border outlines the skeleton, whose pulse starts in the page's background colour.
  placeholder: {
    overflow: 'hidden',
    borderWidth: border.width.s1,
    borderBottomWidth: 0,
    borderColor: colors.border.secondary,
    borderTopLeftRadius: border.radius.s8,
    borderTopRightRadius: border.radius.s8,
  },
  frame: {
    width: '100%',
    height: 175,
    overflow: 'hidden',
    borderTopLeftRadius: border.radius.s8,
    borderTopRightRadius: border.radius.s8,
    backgroundColor: colors.skeleton.secondary,
  },
  withoutPicture: { paddingVertical: 36 },
  picture: { width: '100%', height: '100%' },
  pale: { opacity: 0.5 },
  pills: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.ms8,
    paddingVertical: spacing.mvs8,
  },
  status: { textTransform: 'capitalize' },
});
