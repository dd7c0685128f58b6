export { addressPiece, withoutEmail } from './addresses';
export {
  backendMessage,
  handleApiError,
  handleApiResponseError,
  handleQuaymartAPIError,
} from './apiErrors';
export type { ApiErrorBody, ApiStatusEnvelope } from './apiErrors';
export { createHttpClient, HttpClientError } from './HttpClient';
export type { HttpClient, HttpRequestOptions, HttpResponse } from './HttpClient';
