/*
 * Asks the device for one photo and resolves to it or to null. Null means that nothing came back
 * or that the attempt failed; a failure has then already been shown in an alert, so callers only
 * have to test for null.
 */
import { useDevice, type PickedPhoto } from '../device';

/**
 * 1200 by 900 is 4:3, the same shape as the grid cells that slots.ts measures with PHOTO_RATIO.
 */
const OPTIONS = { crop: { width: 1200, height: 900 }, quality: 0.8 };

const PERMISSION_TEXTS = {
  camera: 'Camera permission is required to take photos. Please enable it in your device settings.',
  library:
    'Photo library permission is required to select photos. Please enable it in your device settings.',
};

const FAILED = 'Failed to pick image. Please try again.';

/** Takes or picks one photo, cropped to the shape of the listing's pictures; failures are told here. */
export const useImagePicker = () => {
  const { takePhoto, pickPhotos, showAlert } = useDevice();

  const pickWithCrop = async (source: 'camera' | 'library'): Promise<PickedPhoto | null> => {
    try {
      const photos = await (source === 'camera' ? takePhoto : pickPhotos)(OPTIONS);
      return photos?.[0] ?? null;
    } catch (error) {
      // Even a thrown null or undefined can be read this way.
      const { code, message = '' } = (error ?? {}) as { code?: unknown; message?: string };
      if (code === 'E_PERMISSION_MISSING' || /permission/i.test(message)) {
        showAlert('Permission Required', PERMISSION_TEXTS[source]);
      } else showAlert('Error', FAILED);
      return null;
    }
  };
  return { pickWithCrop };
};
