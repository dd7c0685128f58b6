export interface PhotoOptions {
  /** The result fits into this size. */
  maxWidth?: number;
  maxHeight?: number;
  /** The result has this size exactly, or with `isFree` any shape within it. */
  crop?: { width: number; height: number; isFree?: boolean };
  /** From 0 to 1. */
  quality?: number;
  base64?: boolean;
}

export interface CameraOptions extends PhotoOptions {
  saveToLibrary?: boolean;
}

export interface LibraryOptions extends PhotoOptions {
  /** The most photos to choose; one when absent. */
  limit?: number;
}

export interface Photo {
  uri: string;
  width: number;
  height: number;
  base64?: string;
  mimeType: string;
  fileName?: string;
  fileSize?: number;
  /** What was cut out of the original, where that is known. */
  cropRect?: { x: number; y: number; width: number; height: number };
}

/** Null means that the user cancelled. A missing permission fails with the code "E_PERMISSION_MISSING". */
export interface Photos {
  takePhoto(options?: CameraOptions): Promise<Photo[] | null>;
  pickPhotos(options?: LibraryOptions): Promise<Photo[] | null>;
  saveToLibrary(uri: string): Promise<void>;
  /** The photo's file as a part of a form. */
  toUpload(uri: string, name: string, type: string): Promise<Blob>;
}
