/*
 * Fits each outgoing request with the query key and headers that its address calls for. Settings
 * are read once, when the interceptor is created, while flags are asked for with each request. The
 * request object is changed in place and returned: first its key, then the headers to remove, and
 * last the ranking headers, which wait on remote configuration.
 */
import { CF_HEADER_KEYS } from '@/constants/http';
import { setting } from '@/platform/settings';

import { isSecured } from './addresses';
import type { PreparedRequest } from './HttpClient';
import {
  applyRecosRankerVariantHeaderIfSearch,
  getMLSortAppInstanceId,
  ML_SORT_HEADER_NAME,
} from './mlSort';

const isWithin = (address: string, domain: string) => {
  const host = /^https?:\/\/([^/]*)/.exec(address)?.[1] ?? '';
  return host === domain || host.endsWith(`.${domain}`);
};

/** Gives each address the key and headers that its host is meant to see. */
export const createListingRequestInterceptor = () => {
  const apikey = setting('LISTING_API_KEY');
  const secondHost = setting('TPP_API_BASE_URL');
  const isSecondHostQA = isWithin(secondHost, setting('QA_DOMAIN'));

  return async (request: PreparedRequest): Promise<PreparedRequest> => {
    const { url = '', headers } = request;
    const isSecondHost = url.includes('/quaymart-tpp/');
    if (isSecondHost) {
      // Takes the key out of a copy, so the caller's own params object stays as it was.
      const { apikey: _key, ...params } = request.params ?? {};
      request.params = params;
    } else if (!isSecured(url)) {
      request.params = { ...request.params, apikey };
    }
    if (isSecondHostQA && url.includes(secondHost)) {
      for (const name of Object.values(CF_HEADER_KEYS)) headers.delete(name);
    }

    const appInstanceId = await getMLSortAppInstanceId();
    if (appInstanceId) headers.set(ML_SORT_HEADER_NAME, appInstanceId);
    await applyRecosRankerVariantHeaderIfSearch(url, headers);
    return request;
  };
};
