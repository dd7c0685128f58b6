/*
 * Connects the photo grid and the video link to the edit form. The form holds the list of photos;
 * adding, replacing, removing and reordering each hand a whole new list to the field's onChange.
 * Adding and replacing first wait for the picker, then read the form again, so that changes made
 * in the meantime are kept.
 */
import { useFormContext } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { useDevice, type PickedPhoto } from '../device';
import type { EditListingFormValues, EditListingImage } from '../editListing/schema';
import { useFormField } from '../editListing/useFormField';
import { Input } from '../inputs';
import { primaryTheme } from '../theme';
import { ImagesSection } from './ImagesSection';
import { TipBox } from './TipBox';
import { useImagePicker } from './useImagePicker';

/**
 * Feeds both the grid, which drops its add button at this number, and the text of the alert.
 */
const MAX_IMAGES = 12;

/**
 * Takes from a picked photo what the form stores. The ratio is that of the picked size, as text:
 * 1200 by 800 gives "1.5". Without a cropRect the cropMetadata is undefined.
 */
const read = ({ uri, width, height, cropRect }: PickedPhoto) => ({
  uri,
  width,
  height,
  cropMetadata: cropRect && { ...cropRect, aspectRatio: String(width / height) },
});

/** The listing's photos and its video. */
export const ImagesFormSection = () => {
  const photos = useFormField('images');
  const video = useFormField('youtubeUrl');
  const { showAlert } = useDevice();
  const { pickWithCrop } = useImagePicker();
  const { getValues } = useFormContext<EditListingFormValues>();
  // Lets the grid draw its empty form while the field has no value.
  const images = photos.value ?? [];

  // Nothing changes when the picker returns no photo. A new photo goes to the end, so it becomes
  // the cover only if the list was empty.
  const add = async (source: 'camera' | 'library') => {
    const picked = await pickWithCrop(source);
    if (!picked) return;
    const image: EditListingImage = {
      ...read(picked),
      id: String(Date.now()),
      originalUri: picked.uri,
    };
    // Uses getValues rather than images, because images belongs to the render in which the picker
    // was opened and may be out of date by now.
    photos.onChange([...getValues('images'), image]);
  };

  // Both choices end in add and differ only in the source they pass.
  const askForSource = () => {
    showAlert(
      'Select Photo',
      'Choose an option',
      [
        { text: 'Camera', onPress: () => void add('camera') },
        { text: 'Photo Library', onPress: () => void add('library') },
      ],
      { cancelable: true },
    );
  };

  // Offers the library only. The photo keeps its id and its place, so its tile stays mounted and
  // just gets a new uri.
  const replace = async (id: string) => {
    const picked = await pickWithCrop('library');
    if (!picked) return;
    // The spread also carries an undefined cropMetadata, so the crop of the former picture does
    // not stay with the new one. If the photo was removed meanwhile, no id matches and the list
    // keeps its content.
    photos.onChange(
      getValues('images').map((one) => (one.id === id ? { ...one, ...read(picked) } : one)),
    );
  };

  const remove = (removed: string) => {
    photos.onChange(images.filter(({ id }) => id !== removed));
    // Follows onChange, so the blur is reported after the shorter list has been handed over.
    photos.onBlur();
  };

  return (
    <View style={styles.section}>
      <Input.Field title="Photos" {...photos.fieldProps}>
        <ImagesSection
          images={images}
          maxImages={MAX_IMAGES}
          onAddImage={askForSource}
          onImagePress={(id) => void replace(id)}
          onRemoveImage={remove}
          onReorder={photos.onChange}
          onLimitPress={() =>
            showAlert(
              'Image Upload Limit',
              `You have reached the maximum limit of ${MAX_IMAGES} images. To add more images, please remove existing ones.`,
              [{ text: 'OK' }],
            )
          }
        />
      </Input.Field>
      <TipBox />
      <Input.Field title="YouTube Video" {...video.fieldProps}>
        <Input.Text
          value={video.value ?? ''}
          onChangeText={video.onChange}
          onBlur={video.onBlur}
          placeholder="Enter Video Link"
          accessibilityLabel="YouTube Video"
          autoCapitalize="none"
          autoCorrect={false}
          keyboardType="url"
        />
      </Input.Field>
    </View>
  );
};

const styles = StyleSheet.create({ section: { gap: primaryTheme.sizes.spacing.s16 } });
