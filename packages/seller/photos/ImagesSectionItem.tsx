/*
 * Draws the contents of one photo tile: the picture, its number and the remove button. It returns
 * siblings without a box of their own, so the parent must give them a size and a corner to be
 * placed against. The only state is the address that failed to load, which switches the picture to
 * a notice.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import type { EditListingImage } from '../editListing/schema';
import { Icon } from '../kit/Icon';
import { icons } from '../kit/icons';
import { Pill } from '../kit/Pill';
import { Text } from '../kit/Text';
import { primaryTheme } from '../theme';

const { colors, sizes } = primaryTheme;
const { spacing, border } = sizes;

/**
 * onPress receives the id, while onRemove takes nothing, because the parent has already bound the
 * photo to it.
 */
interface Props {
  image: EditListingImage;
  index: number;
  onPress: (id: string) => void;
  onRemove: () => void;
}

/** A photo with its number; a press replaces it, its corner button removes it. */
export const ImagesSectionItem = ({ image, index, onPress, onRemove }: Props) => {
  // Remembers which uri failed instead of a plain flag. When the photo is replaced its uri
  // changes, the comparison no longer holds, and the new picture gets its own attempt to load.
  const [failed, setFailed] = useState<string>();
  // People count from 1: index 0 is read out as "Image 1, cover photo", index 1 as "Image 2".
  const number = index + 1;
  const isCover = index === 0;
  // The pill lets touches through to the photo beneath and is hidden from screen readers, since
  // the photo's label already gives the number. The remove button comes last and so lies on top of
  // the photo.
  return (
    <>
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
      <View aria-hidden pointerEvents="none" style={styles.pill}>
        <Pill.Cover count={number} label={isCover ? 'Cover' : undefined} />
      </View>
      <Pressable
        role="button"
        accessibilityLabel={`Remove image ${number}`}
        hitSlop={12}
        onPress={onRemove}
        style={styles.remove}
      >
        <Icon icon={icons.CircleX} size={spacing.s24} colorVariant="secondary" />
      </Pressable>
    </>
  );
};

/**
 * The photo cuts off whatever reaches past its rounded corners. The remove button hangs over the
 * edge by a negative offset, so it has to be a sibling of the photo and not its child.
 */
const styles = StyleSheet.create({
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
