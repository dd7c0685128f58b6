/*
 * Wires the app's shared objects when the module is first imported: the HTTP client, the financing
 * client, the store and the analytics and marketing connections. The client comes before the store
 * because thunks receive it as their third argument, and the connections come last because they
 * read the store.
 */
import { CorvexLoanAPI } from '@packages/financing-client';

import { getCurrentRoute } from '@/navigation';
import { setting } from '@/platform/settings';
import { connectAnalytics } from '@/utils/analytics';
import { createHttpClient } from '@/utils/http';
import { createListingRequestInterceptor } from '@/utils/http/listingRequest';
import {
  networkTracingRequest,
  networkTracingResponseError,
  networkTracingResponseSuccess,
} from '@/utils/http/networkTracing';
import { createSecureRequestInterceptor } from '@/utils/http/secureRequest';
import { connectMarketing } from '@/utils/marketing/connection';

import { configureStore } from './configureStore';

/** The one client of the listings API, the second API host and the photo upload. */
export const http = createHttpClient({
  baseURL: setting('LISTING_API_BASE_URL'),
  apikey: setting('LISTING_API_KEY'),
});
http.setHeader('x-type-portal', 'quaymart-mobile-app');

// The step registered last runs first.
http.interceptors.request.use(createListingRequestInterceptor());
// Registered between the other two, so a request passes the secure step, then tracing, then the
// listing step.
http.interceptors.request.use(networkTracingRequest);
http.interceptors.request.use(createSecureRequestInterceptor(http));
http.interceptors.response.use(networkTracingResponseSuccess, networkTracingResponseError);

CorvexLoanAPI.init({ baseUrl: setting('FINANCING_API_BASE_URL') });

export const store = configureStore({}, http);

// Both connections get functions, so each call reads the auth state of that moment.
connectAnalytics({ getProvider: () => store.getState().auth.provider, getCurrentRoute });
connectMarketing({ getAuth: () => store.getState().auth, http });

export type { AppDispatch, AppThunk, RootState } from './types';
