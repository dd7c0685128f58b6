/*
 * Draws one photo as a complete tile that can be pressed, removed and dragged. The drag hook gives
 * a gesture for the detector and a style for the animated box; picture, number and remove button
 * all sit inside that box and therefore move with it. The tile changes nothing in the list itself
 * but reports presses and removals by id, and a drop as a list of ids, to its parent.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import type { EditListingImage } from '../editListing/schema';
import { Icon } from '../kit/Icon';
import { icons } from '../kit/icons';
import { Pill } from '../kit/Pill';
import { Text } from '../kit/Text';
import { primaryTheme } from '../theme';
import { getCell, type Grid } from './slots';
import { usePhotoDrag, type PhotoDrag } from './usePhotoDrag';

const { colors, sizes } = primaryTheme;
const { spacing, border } = sizes;

/**
 * The index sets the number and the cover label; the drag hook is not given it and knows the photo
 * by its id.
 */
interface Props {
  image: EditListingImage;
  index: number;
  /**
   * Handed in from outside, as is the grid, so that the tiles of one grid can work from the same
   * state.
   */
  drag: PhotoDrag;
  grid: Grid;
  onPress: (id: string) => void;
  onRemove: (id: string) => void;
  /**
   * Passed straight to the drag hook and called with ids, not images; the parent has to map them
   * back.
   */
  onDrop: (ids: readonly string[]) => void;
}

/** A photo that can be replaced, removed and dragged to another place. */
export const PhotoTile = ({ image, index, drag, grid, onPress, onRemove, onDrop }: Props) => {
  // Holds the uri that could not be loaded, undefined at first. Since it is compared with the
  // current uri, a replaced picture is tried again without any reset.
  const [failed, setFailed] = useState<string>();
  const { gesture, style } = usePhotoDrag(image.id, drag, grid, onDrop);
  // Taken from the first cell for its size alone; x and y are left unused, because the animated
  // style places the tile.
  const { width, height } = getCell(0, grid);
  const number = index + 1;
  // Being the cover depends on the place alone, so whichever photo comes first after a reorder
  // takes the label.
  const isCover = index === 0;
  // The animated style stands last in the array and so wins over the fixed tile style. The pill
  // ignores touches, which lets a press on the number reach the photo. The remove button lies
  // outside the photo's Pressable, so its press does not also count as a press on the photo.
  return (
    <GestureDetector gesture={gesture}>
      <Animated.View style={[styles.tile, { width, height }, style]}>
        <Pressable
          role="button"
          accessibilityLabel={`Image ${number}${isCover ? ', cover photo' : ''}`}
          onPress={() => onPress(image.id)}
          style={styles.photo}
        >
          {failed === image.uri ? (
            <>
              <Icon icon={icons.Camera} size={sizes.text.font.s20} colorVariant="tertiary" />
              <Text.Body variant="smallSecondary" style={styles.unavailable}>
                Image unavailable
              </Text.Body>
            </>
          ) : (
            <Image
              accessibilityIgnoresInvertColors
              source={{ uri: image.uri }}
              resizeMode="contain"
              onError={() => setFailed(image.uri)}
              style={styles.picture}
            />
          )}
        </Pressable>
        <View pointerEvents="none" style={styles.pill}>
          <Pill.Cover count={number} label={isCover ? 'Cover' : undefined} />
        </View>
        <Pressable
          role="button"
          accessibilityLabel={`Remove image ${number}`}
          hitSlop={{ top: 12, right: 12, bottom: 12, left: 12 }}
          onPress={() => onRemove(image.id)}
          style={styles.remove}
        >
          <Icon icon={icons.CircleX} size={spacing.s24} colorVariant="secondary" />
        </Pressable>
      </Animated.View>
    </GestureDetector>
  );
};

/**
 * The tile is taken out of the flow at the top left corner, the point its movement starts from. It
 * does not clip, which lets the remove button stick out past its corner; only the photo has
 * overflow hidden.
 */
const styles = StyleSheet.create({
  tile: { position: 'absolute', top: 0, left: 0 },
  photo: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: border.radius.s8,
    backgroundColor: colors.surface.secondary,
  },
  picture: { width: '100%', height: '100%' },
  unavailable: { fontSize: sizes.text.font.s12, opacity: 0.7 },
  pill: { position: 'absolute', top: spacing.s4, left: spacing.s4 },
  remove: {
    position: 'absolute',
    top: -spacing.ms4,
    right: -spacing.ms4,
    borderRadius: border.radius.s96,
    backgroundColor: colors.surface.neutral,
  },
});
