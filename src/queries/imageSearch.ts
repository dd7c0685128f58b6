import { reportFailure } from '@/lib/reportFailure';
import { http } from '@/store';
import { PHOTO_TIME_LIMIT_MS } from '@/utils/http';

const API_ENDPOINT = '/image-search';

export interface ImageRecognitionResult {
  /** The makes and models that the photo may show; none when it was not recognised. */
  parameters?: { make: string; models: string[] }[];
  /** The web site's page with such boats. */
  url?: string;
  description?: string;
  isBoat?: boolean;
}

/** Asks which boat a photo shows; takes the photo as base64 text. */
export const getImageRecognition = async (image: string) => {
  try {
    const { data } = await http.post<ImageRecognitionResult | undefined>(
      API_ENDPOINT,
      { image },
      { timeout: PHOTO_TIME_LIMIT_MS, isQuestion: true },
    );
    return data;
  } catch (failure) {
    reportFailure(`Error getting image recognition: ${failure}`, failure);
    throw failure;
  }
};
