/*
 * Shows the photos as a grid of draggable tiles with a count above it. The outer component
 * measures the box and builds the grid from its width; only then are the tiles mounted, since
 * their places are computed from that grid. The tiles share one drag state, and a finished order
 * of ids is turned back into images before it goes to the parent, which owns the list.
 */
import { useMemo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { EditListingImage } from '../editListing/schema';
import { Icon } from '../kit/Icon';
import { icons } from '../kit/icons';
import { Text } from '../kit/Text';
import { useOnceAPlace } from '../kit/useOnceAPlace';
import { primaryTheme } from '../theme';
import { DraggableImageItem } from './DraggableImageItem';
import { ImageAddButton } from './ImageAddButton';
import { getCell, getGridHeight, type Grid } from './slots';
import { useDragAndDrop } from './useDragAndDrop';

const { colors, sizes } = primaryTheme;
const { spacing, border } = sizes;

interface Props {
  images: readonly EditListingImage[];
  maxImages: number;
  onAddImage: () => void;
  onImagePress: (id: string) => void;
  onRemoveImage: (id: string) => void;
  onReorder: (images: EditListingImage[]) => void;
  onLimitPress: () => void;
}

const Tiles = ({
  images,
  maxImages,
  grid,
  onAddImage,
  onImagePress,
  onRemoveImage,
  onReorder,
}: Props & { grid: Grid }) => {
  // Kept until images changes, so the drag hook does not get a new array on each render.
  const ids = useMemo(() => images.map(({ id }) => id), [images]);
  const reorder = (order: readonly string[]) => {
    // A photo dropped back in its own place leaves the order as it was, and the parent is not
    // told.
    if (order.every((id, index) => id === ids[index])) return;
    // An id without an image yields an empty array, which flatMap drops, so no undefined entry
    // reaches the parent.
    onReorder(order.flatMap((id) => images.find((image) => image.id === id) ?? []));
  };
  const drag = useDragAndDrop(ids, grid, reorder);
  // Guards by index, not by id. After a removal the next photo slides under the finger, and a
  // quick second press at that index must not remove it too.
  const once = useOnceAPlace();
  const canAdd = images.length < maxImages;
  // The cell after the last photo, where the add button goes. With 4 photos of 12 that is index 4,
  // and the height is reckoned for 5 cells; at 12 photos the button and its cell are both left
  // out.
  const { x, y, width, height } = getCell(images.length, grid);

  return (
    <View style={{ height: getGridHeight(images.length + Number(canAdd), grid) }}>
      {images.map((image, index) => (
        <DraggableImageItem
          key={image.id}
          image={image}
          index={index}
          drag={drag}
          grid={grid}
          onPress={onImagePress}
          onRemove={() => once(index, () => onRemoveImage(image.id))}
        />
      ))}
      {canAdd && (
        <ImageAddButton
          accessibilityHint="Tap to add a new photo to the gallery"
          onPress={onAddImage}
          style={[styles.add, { left: x, top: y, width, height }]}
        />
      )}
    </View>
  );
};

/** The listing's photos, two in a row, the cover first. */
export const ImagesSection = (props: Props) => {
  const { images, maxImages, onAddImage, onLimitPress } = props;
  const [width, setWidth] = useState(0);
  // The same object is kept while the width stays the same, so a render alone does not hand the
  // tiles a new grid.
  const grid = useMemo(() => ({ width, gap: spacing.s8 }), [width]);

  // Must stay below the hooks, which have to run on each render whether there are photos or not.
  if (images.length === 0) return <ImageAddButton large onPress={onAddImage} />;
  return (
    <View>
      <View style={styles.count}>
        <Text.Body variant="smallSecondary">
          {images.length} / {maxImages} images - <Text.Body variant="smallBold">Max</Text.Body>
        </Text.Body>
        {images.length >= maxImages && (
          <Pressable
            role="button"
            accessibilityLabel="About the limit"
            hitSlop={16}
            onPress={onLimitPress}
          >
            <Icon icon={icons.Info} size={spacing.s16} colorVariant="secondary" />
          </Pressable>
        )}
      </View>
      <View
        testID="photo_grid"
        onLayout={({ nativeEvent }) =>
          setWidth(nativeEvent.layout.width - 2 * sizes.border.width.s1)
        }
        style={styles.box}
      >
        {width > 0 && <Tiles {...props} grid={grid} />}
      </View>
    </View>
  );
};

/**
 * The count is lifted out of the flow, 28 above the section. The undefined aspectRatio on the add
 * button overrides its usual 4 / 3, so that the cell's width and height decide its size.
 */
const styles = StyleSheet.create({
  count: {
    position: 'absolute',
    top: -28,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s4,
  },
  box: {
    borderWidth: border.width.s1,
    borderColor: colors.border.secondary,
    borderRadius: border.radius.s4,
  },
  add: { position: 'absolute', aspectRatio: undefined },
});
