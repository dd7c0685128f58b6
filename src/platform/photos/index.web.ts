import { recorded, testValue } from '@/platform/standIn';

import { chooseFiles } from './chooseFiles';
import type { CameraOptions, LibraryOptions, Photo, Photos } from './types';

/** What a test has the picker answer: photos, a cancel or a failure. */
type Answer =
  | Partial<Photo>
  | Partial<Photo>[]
  | { cancel: true }
  | { error: { code?: string; message: string } };

const complete = (photo: Partial<Photo>): Photo => ({
  uri: '',
  width: 1200,
  height: 900,
  mimeType: 'image/jpeg',
  ...photo,
});

const pick = async (options: LibraryOptions & { isCamera?: boolean }) => {
  const answer = testValue<Answer | null>('picker', null);
  if (!answer) return chooseFiles(options);
  if ('cancel' in answer) return null;
  if ('error' in answer) {
    throw Object.assign(new Error(answer.error.message), { code: answer.error.code });
  }
  return [answer].flat().map(complete);
};

export const photos: Photos = recorded('device.photos', {
  takePhoto: async (options?: CameraOptions) => pick({ ...options, isCamera: true }),
  pickPhotos: async (options?: LibraryOptions) => pick({ ...options }),
  saveToLibrary: async () => {},
});
export type * from './types';
