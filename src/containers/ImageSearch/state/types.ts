import type { Photo } from '@/platform/photos';
import type { ImageRecognitionResult } from '@/queries/imageSearch';

export const Source = { Camera: 'camera', PhotoLibrary: 'photo-library' } as const;

export const ImageRecognitionErrors = {
  NOT_RECOGNIZED: 'NOT_RECOGNIZED',
  SERVER_ERROR: 'SERVER_ERROR',
  BASE_64_INVALID: 'BASE_64_INVALID',
} as const;

export type ImageRecognitionError =
  (typeof ImageRecognitionErrors)[keyof typeof ImageRecognitionErrors];

/** The page that offers the image search, as its events name it. */
export interface LocationInAppContext {
  page: string;
  section: string;
  subsection: string;
}

export interface ImageRecognitionState {
  source: (typeof Source)[keyof typeof Source] | null;
  asset: Photo | null;
  /** The match. */
  assetData: ImageRecognitionResult | null;
  isLoading: boolean;
  /** One of `ImageRecognitionErrors`, or what the picker threw. */
  error: unknown;
  /** From the choice of a photo until another one is asked for. */
  isWaiting: boolean;
  didCancel: boolean;
  /** The match has been shown to its end. */
  completed: boolean;
  locationInAppContext: LocationInAppContext | null;
}
