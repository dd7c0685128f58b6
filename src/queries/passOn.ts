import { handleApiError, HttpClientError } from '@/utils/http';

/** Runs a request: the client's own failures pass on unchanged, any other is recorded. */
export const passOnHttpErrors = async <Result>(
  request: () => Promise<Result>,
  fallback: string,
  context: string,
): Promise<Result> => {
  try {
    return await request();
  } catch (error) {
    throw error instanceof HttpClientError ? error : handleApiError(error, fallback, context);
  }
};
