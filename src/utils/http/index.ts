export { addressPiece, isSecured, withoutEmail } from './addresses';
export {
  backendMessage,
  handleApiError,
  handleApiResponseError,
  handleQuaymartAPIError,
  isGone,
  requestErrorOf,
} from './apiErrors';
export type { ApiErrorBody, ApiStatusEnvelope } from './apiErrors';
export {
  createHttpClient,
  HttpClientError,
  isOfFormerUser,
  PHOTO_TIME_LIMIT_MS,
  userHasLeft,
  wasAccepted,
} from './HttpClient';
export type { HttpClient, HttpRequestOptions, HttpResponse } from './HttpClient';
export { showFailure } from './showFailure';
