/*
 * Wraps a photo tile in a pan-ready, animated box. The drag hook supplies the gesture and the
 * style that moves the box, and the remaining props pass through to the photo inside.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import { ImagesSectionItem } from './ImagesSectionItem';
import { getCell, type Grid } from './slots';
import { useDraggable, type DragAndDrop } from './useDragAndDrop';

/**
 * Adds the drag state and the grid, which stay here, to the props of the photo.
 */
interface Props extends ComponentProps<typeof ImagesSectionItem> {
  drag: DragAndDrop;
  grid: Grid;
}

/** A photo that can be dragged to another place. */
export const DraggableImageItem = ({ drag, grid, ...item }: Props) => {
  const { gesture, style } = useDraggable(item.image.id, item.index, drag, grid);
  // Only the size is read from cell 0; the place comes from the animated style.
  const { width, height } = getCell(0, grid);
  return (
    <GestureDetector gesture={gesture}>
      <Animated.View style={[styles.tile, { width, height }, style]}>
        <ImagesSectionItem {...item} />
      </Animated.View>
    </GestureDetector>
  );
};

/**
 * Each tile starts from the same corner, so the animated style alone sets it apart from the
 * others.
 */
const styles = StyleSheet.create({ tile: { position: 'absolute', top: 0, left: 0 } });
