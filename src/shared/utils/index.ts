export { NO_DATA } from '@/shared/constants/texts';
export { handleApiError, handleApiResponseError, handleQuaymartAPIError } from '@/utils/http';
export { getSafeInitialIndex } from '@/utils/images/getSafeInitialIndex';
export { IterableEventsTracker } from '@/utils/marketing/IterableEventsTracker';
export { iterableEventsTracker } from '@/utils/marketing/track';
export { cleanStringForSearch } from '@/utils/search/makeModel';
export {
  buildSearchQuery,
  buildSearchRequestOptions,
  makeQuery,
} from '@/utils/search/searchRequest';

export * from './analyticsDetails';
export * from './contactDetails';
export { generateRandomString } from './generateRandomString';
export { providerNameNormalizer } from './providerName';
export * from './ranges';
