import type { ListingEdits } from '@packages/seller';

import type { AuthUserRecord } from '@/utils/session';

import type {
  authSuccess,
  deleteUserAccountSuccess,
  getUserSessionSuccess,
  logoutUserSuccess,
  onPromptAuthExpiration,
} from './auth/actions';
import { actionTypes, createReducer } from './slice';

export const DRAFTS_ACTION_TYPES = actionTypes(
  'LEAD_TYPED',
  'LEAD_PROGRESS',
  'MESSAGE_TYPED',
  'LISTING_LEFT',
);

interface LeadDraft {
  /** By the names of the form's fields. */
  typed: Record<string, string | undefined>;
  /** What a guest typed before signing in, for what the account does not have. */
  asGuest?: Pick<LeadDraft['typed'], 'fullName' | 'phone'>;
  /** How far the text as it stands has got on its way to the seller. */
  progress?: 'sending' | 'sent';
}

/**
 * What was written and has not been sent: it outlives the screens that it is written on, until the
 * user signs out. After an expired session, the same user finds it again at the next sign-in.
 */
export interface DraftsSliceState {
  /** By the ids of the boats. */
  leads: Partial<Record<string, LeadDraft>>;
  /** By the ids of the conversations. */
  messages: Partial<Record<string, string>>;
  /** By the ids of the user's own listings: only what the end of a session has interrupted. */
  listings: Partial<Record<string, ListingEdits>>;
  /** The e-mail address of the user whom the drafts belong to. */
  writer?: string;
  hasExpired?: boolean;
}

export const leadTyped = (boatId: string, typed: LeadDraft['typed']) => ({
  type: DRAFTS_ACTION_TYPES.LEAD_TYPED,
  boatId,
  typed,
});
export const leadProgress = (boatId: string, progress?: LeadDraft['progress']) => ({
  type: DRAFTS_ACTION_TYPES.LEAD_PROGRESS,
  boatId,
  progress,
});
export const messageTyped = (conversationId: string, text: string) => ({
  type: DRAFTS_ACTION_TYPES.MESSAGE_TYPED,
  conversationId,
  text,
});
export const listingLeft = (listingId: string, edits: ListingEdits) => ({
  type: DRAFTS_ACTION_TYPES.LISTING_LEFT,
  listingId,
  edits,
});

type DraftsAction = ReturnType<
  | typeof leadTyped
  | typeof leadProgress
  | typeof messageTyped
  | typeof listingLeft
  | typeof authSuccess
  | typeof getUserSessionSuccess
  | typeof onPromptAuthExpiration
  | typeof logoutUserSuccess
  | typeof deleteUserAccountSuccess
>;

const nothing: DraftsSliceState = { leads: {}, messages: {}, listings: {} };

const withoutSender = (draft?: LeadDraft): LeadDraft => {
  const { fullName, email: _email, phone, ...typed } = draft?.typed ?? {};
  return { ...draft, typed, asGuest: { fullName, phone } };
};

const signedIn = (
  state: DraftsSliceState,
  { data: { user } }: { data: AuthUserRecord },
): DraftsSliceState => {
  if (state.writer === user.email) return { ...state, hasExpired: false };
  if (state.hasExpired) return { ...nothing, writer: user.email };
  // A guest has signed in: the comments stay, but name, e-mail and phone are now the account's, as
  // far as it has them.
  const leads = Object.entries(state.leads).map(([id, draft]) => [id, withoutSender(draft)]);
  return { ...state, leads: Object.fromEntries(leads), writer: user.email };
};

export const drafts = createReducer<DraftsSliceState, DraftsAction>(nothing, {
  LEAD_TYPED: (state, { boatId, typed }) => {
    const { typed: before, asGuest } = state.leads[boatId] ?? {};
    const draft = { typed: { ...before, ...typed }, asGuest };
    return { ...state, leads: { ...state.leads, [boatId]: draft } };
  },
  LEAD_PROGRESS: (state, { boatId, progress }) => {
    // Ignore a late outcome: the text has been changed since, or its writer has signed out.
    if (progress !== 'sending' && state.leads[boatId]?.progress !== 'sending') return state;
    const draft = { typed: {}, ...state.leads[boatId], progress };
    return { ...state, leads: { ...state.leads, [boatId]: draft } };
  },
  MESSAGE_TYPED: (state, { conversationId, text }) => ({
    ...state,
    messages: { ...state.messages, [conversationId]: text },
  }),
  LISTING_LEFT: (state, { listingId, edits }) => ({
    ...state,
    listings: { ...state.listings, [listingId]: state.hasExpired ? edits : undefined },
  }),
  AUTH_SUCCESS: signedIn,
  USER_SESSION_SUCCESS: signedIn,
  PROMPT_AUTH_EXPIRATION: (state, { data }) => ({ ...state, hasExpired: data }),
  LOGOUT_USER_SUCCESS: (state) => (state.hasExpired ? state : nothing),
  // A request that the deleted account still has under way is refused, which looks like an expiry.
  DELETE_USER_SUCCESS: () => nothing,
});
