import type { ValidListing } from '@packages/seller';
import { useState } from 'react';

import { useUpdateListingMutation } from '@/queries/ownListings';

import { transformFormDataToPayload } from './listingPayload';
import { log, logFailure, processListingImages, type ArrivedPhotos } from './photoUploads';

/** Saves an edited listing; returns the photos' new addresses and how many uploads failed. */
export const useUpdateListing = (listingId: string) => {
  const mutation = useUpdateListingMutation(listingId);
  // Remembers finished uploads, so that retrying a failed save does not upload them again.
  const [arrivedPhotos] = useState<ArrivedPhotos>(() => new Map());
  const updateListing = async (values: ValidListing, signal?: AbortSignal) => {
    const { images, missing } = await processListingImages(values.images, arrivedPhotos, signal);
    log('images processed, calling updateListing API', `listingId=${listingId}`);
    try {
      const payload = transformFormDataToPayload({ ...values, images });
      await mutation.mutateAsync({ payload, signal });
    } catch (error) {
      const what = 'updateListing API failed (images were uploaded successfully)';
      logFailure(`${what} | listingId=${listingId}`, error);
      throw error;
    }
    return { images, missing };
  };
  return { ...mutation, updateListing };
};
