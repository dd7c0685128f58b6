/*
 * Collects the paths of the backend calls, so that callers pick a route by key. Whoever sends a
 * request must handle both forms, putting a host only before the relative ones.
 */
import { setting } from '@/platform/settings';

/**
 * Read once when the module loads, so a later change of the setting does not reach the routes. The
 * paths add their own slash after it.
 */
const SECOND_HOST = setting('TPP_API_BASE_URL');

/** Relative routes belong to the listings API; the absolute ones to the second API host. */
export const API_ROUTES = {
  PROFILE: '/secured/user/profile',
  USER: '/secured/user',
  SEARCH: '/app/mobile/search/boat',
  BOAT: '/app/mobile/v3/boat',
  RELATED_BOATS: 'app/mobile/related/boats',
  SIMILAR_BOATS: '/app/mobile/related',
  HOME: '/app/mobile/home',
  LOCATION: '/app/mobile/location',
  ITERABLE_JWT: '/secured/token/iterable',
  INBOX_CONVERSATIONS: '/secured/inbox/conversations',
  SAVED_SEARCHES: '/secured/user/saved/searches',
  DEVICE_IDENTIFIERS: '/secured/user/installation',
  SAVED_SEARCH: '/secured/user/saved/search',
  QUESTIONNAIRE: `${SECOND_HOST}/quaymart-tpp/questionnaire`,
  QUESTIONNAIRE_SAVE_ANSWER: `${SECOND_HOST}/quaymart-tpp/questionnaire/save-answer`,
  LIKED_BOATS: '/secured/user/liked/boats',
  CONTACT_SELLER: '/app/lead',
  NLP_SEARCH: `${SECOND_HOST}/quaymart-tpp/ai-provider/search/text`,
} as const;
