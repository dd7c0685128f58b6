/*
 * Picks images through a temporary file input and passes each one to `fitPhoto`. The pixel size is
 * read beforehand, because the crop and the scale are worked out from it.
 */
import { fitPhoto } from './fitPhoto';
import type { LibraryOptions, Photo } from './types';

const chosenFiles = (limit: number, isCamera: boolean) =>
  new Promise<File[]>((resolve) => {
    const input = document.createElement('input');
    Object.assign(input, { type: 'file', accept: 'image/*', multiple: limit > 1 });
    // Asks a phone's browser for the rear camera instead of the file list.
    if (isCamera) input.setAttribute('capture', 'environment');
    input.addEventListener('change', () => resolve([...(input.files ?? [])]));
    // Without this, closing the dialog would leave the promise pending.
    input.addEventListener('cancel', () => resolve([]));
    input.click();
  });

const sizeOf = async (file: File) => {
  const { width, height } = await createImageBitmap(file);
  return { width, height };
};

/** Lets the browser choose pictures; null when none was chosen. */
export const chooseFiles = async ({
  limit = 1,
  isCamera = false,
  ...options
}: LibraryOptions & { isCamera?: boolean }): Promise<Photo[] | null> => {
  if (typeof document === 'undefined') return null;
  // `multiple` does not cap the number: with a limit of 3 a user can pick 5, and the first 3 are
  // kept.
  const files = (await chosenFiles(limit, isCamera)).slice(0, limit);
  if (files.length === 0) return null;
  return Promise.all(
    files.map(async (file) =>
      fitPhoto(
        { uri: URL.createObjectURL(file), fileName: file.name, ...(await sizeOf(file)) },
        options,
      ),
    ),
  );
};
