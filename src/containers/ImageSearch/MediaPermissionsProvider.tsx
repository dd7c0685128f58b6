/*
 * Shares the saving of photos and two permission checks through a context. The value is a single
 * object made outside the component, so the provider has no state and does not cause its consumers
 * to render again.
 */
import { createContext, use, type PropsWithChildren } from 'react';

import { showAlert } from '@/platform/alerts';
import { photos } from '@/platform/photos';

const ErrorMessage = {
  CONTEXT_OUTSIDE_PROVIDER: 'useMediaPermissions must be used within a MediaPermissionsProvider',
  PHOTO_SAVE_ERROR_TITLE: 'Error',
  PHOTO_SAVE_FAILED: 'Could not save the photo.',
} as const;

// The pickers and the photo library ask for themselves: the app has no permission to wait for.
const checkOrRequestPermission = async () => true;

/**
 * A failed save does not reject: the user sees an alert and the caller gets false, so callers must
 * look at the result.
 */
const savePhotoToGallery = async (uri: string): Promise<boolean> => {
  try {
    await photos.saveToLibrary(uri);
    return true;
  } catch {
    showAlert(ErrorMessage.PHOTO_SAVE_ERROR_TITLE, ErrorMessage.PHOTO_SAVE_FAILED);
    return false;
  }
};

const mediaPermissions = {
  checkCamera: checkOrRequestPermission,
  checkPhotoLibrary: checkOrRequestPermission,
  savePhotoToGallery,
};

const MediaPermissionsContext = createContext<typeof mediaPermissions | null>(null);

export const MediaPermissionsProvider = ({ children }: PropsWithChildren) => (
  <MediaPermissionsContext value={mediaPermissions}>{children}</MediaPermissionsContext>
);

export const useMediaPermissions = () => {
  // The provider passes an object in every case, so null means that none is mounted above.
  const value = use(MediaPermissionsContext);
  if (!value) throw new Error(ErrorMessage.CONTEXT_OUTSIDE_PROVIDER);
  return value;
};
