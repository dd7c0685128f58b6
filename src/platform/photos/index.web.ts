import { recorded, testValue } from '@/platform/standIn';

import { chooseFiles } from './chooseFiles';
import type { CameraOptions, LibraryOptions, Photo, Photos } from './types';

/** What a test has the picker answer: photos, null for a cancel, or a failure. */
type Answer =
  Partial<Photo> | Partial<Photo>[] | null | { error: { code?: string; message: string } };

const complete = (photo: Partial<Photo>): Photo => ({
  uri: '',
  width: 1200,
  height: 900,
  mimeType: 'image/jpeg',
  ...photo,
});

const pick = async (options: LibraryOptions & { isCamera?: boolean }) => {
  const answer = testValue<Answer | undefined>('picker', undefined);
  if (answer === undefined) return chooseFiles(options);
  if (answer === null) return null;
  if ('error' in answer) {
    throw Object.assign(new Error(answer.error.message), { code: answer.error.code });
  }
  return [answer].flat().map(complete);
};

export const photos: Photos = recorded('device.photos', {
  takePhoto: async (options?: CameraOptions) => pick({ ...options, isCamera: true }),
  pickPhotos: async (options?: LibraryOptions) => pick({ ...options }),
  saveToLibrary: async () => {},
  toUpload: async (uri: string, name: string, type: string) =>
    new File([await (await fetch(uri)).blob()], name, { type }),
});
export type * from './types';
