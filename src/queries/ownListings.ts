/*
 * Reads and changes a private seller's listings and wraps these calls in React Query hooks. The
 * list and the analytics are cached per email, the details per listing id. A change goes out
 * through the update mutation, which marks the listing as pending in the cached list, makes its
 * details stale and then fetches the list again. Whether the user counts as a seller is worked out
 * from the list's response.
 */
import { queryOptions, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';

import { HTTP_STATUS } from '@/constants/http';
import { setting } from '@/platform/settings';
import { http } from '@/store';
import { useAppSelector } from '@/store/hooks';
import { addressPiece, HttpClientError, PHOTO_TIME_LIMIT_MS } from '@/utils/http';

/** A number, which the backend may send as a string. */
export type Amount = number | string | null;
/**
 * The value may be a numeric string or null, so convert it before calculating with it.
 */
type Measure = { value: Amount; unit: string };
type Tank = { capacity: Measure };

/**
 * `mediaType` tells the members of `media` apart: "image" for a photo, "external" for a video.
 */
export type OwnPhoto = {
  mediaType: 'image';
  externalUrl: string;
  original?: { url: string };
  width?: Amount;
  height?: Amount;
};
export type OwnVideo = { mediaType: 'external'; url: string };

export type OwnEngine = {
  make?: string;
  model?: string;
  configuration?: string;
  fuelType?: string;
  power?: Measure;
  hours?: Amount;
};

/** A private seller's own listing. */
export type UserListing = {
  id: string;
  /** "active", "inactive" and others. */
  status: string;
  /** A change waits to be published. */
  listingCreationInProgress?: boolean;
  price?: { amount?: Amount; currency: string; hide?: boolean };
  date?: { expiry?: string };
  location?: {
    city?: string;
    countrySubDivisionCode?: string;
    postalCode?: string;
    countryCode?: string;
  };
  owner?: { displayName?: string };
  description?: string;
  media?: (OwnPhoto | OwnVideo)[];
  boat?: {
    year?: number;
    make?: string;
    model?: string;
    class?: string;
    boatType?: string;
    hin?: string;
    name?: string;
    designerName?: string;
    hull?: { material?: string };
    performance?: { maxHullSpeed?: Measure; cruisingSpeed?: Measure };
    specifications?: {
      dimensions?: {
        length?: { nominal?: Measure; overall?: Measure };
        beam?: Measure;
        maxBridgeClearance?: Measure;
      };
      tanks?: { fuel?: Tank[]; holding?: Tank[]; freshWater?: Tank[] };
      engines?: OwnEngine[];
    };
    mainDescriptions?: { title: string; language?: string; description: string }[];
  };
};

/** What the seller bought for a listing. */
export type ListingPackage = { localName: string };

export type UserListingsResponse = {
  listings: UserListing[];
  packages: Record<string, ListingPackage>;
  /**
   * `false` is a verdict and stands even beside an active listing; only null or a missing flag
   * leaves the decision to the listings.
   */
  isSeller?: boolean | null;
};

export type ListingDetailsResponse = { listing: UserListing; package?: ListingPackage };

export type ListingAnalytics = {
  impressions?: number | null;
  views?: number | null;
  saves?: number | null;
  dateRefreshed?: string;
};

const ROUTE = '/secured/fsbo/listings/';
const UPLOAD_ROUTE = '/fsbo/rest/uploadImage/';
/**
 * The same object is returned for each refusal, so it must not be changed in place.
 */
const NO_LISTINGS: UserListingsResponse = { listings: [], packages: {} };

export const ownListingKeys = {
  list: (email?: string) => ['user_listings', email] as const,
  details: (id: string) => ['listing_details', id] as const,
  analytics: (email: string | undefined, id: string) => ['listing_analytics', email, id] as const,
};

const routeOf = (id: string) => ROUTE + addressPiece(id);

/**
 * Entries with an empty or missing id are dropped, because the id is what the routes and cache
 * keys are built from.
 */
export const fetchListings = async (): Promise<UserListingsResponse> => {
  // The backend's way to say that the user sells nothing.
  const expectedRefusal = HTTP_STATUS.BAD_REQUEST;
  try {
    const { data } = await http.get<UserListingsResponse>(`${ROUTE}user`, {
      expectedRefusal,
    });
    // Throws if `listings` is missing: a malformed response must not look like "no listings".
    return { ...data, listings: data.listings.filter(({ id }) => id) };
  } catch (error) {
    // Only an HTTP error with a response has a status. A lost connection or the error from a
    // missing `listings` gives undefined here and is thrown on.
    const status = error instanceof HttpClientError ? error.response?.status : undefined;
    if (status === expectedRefusal) return NO_LISTINGS;
    throw error;
  }
};

export const fetchListingDetails = async (id: string) => {
  const { data } = await http.get<ListingDetailsResponse>(routeOf(id));
  // Without this, a successful response that holds no listing would be cached as valid details.
  if (!data.listing?.id) throw new Error('An empty record is no listing');
  return data;
};

export const fetchListingAnalytics = async (id: string) =>
  (await http.get<ListingAnalytics>(`${routeOf(id)}/analytics`)).data;

/**
 * Aborting through `signal` rejects the request, so it ends in `onError` like other failures.
 */
type Update<Payload> = { payload: Payload; signal?: AbortSignal };

const updateListing = async <Payload>(id: string, { payload, signal }: Update<Payload>) =>
  (await http.patch(routeOf(id), payload, { signal })).data;

/** Sends one photo to the web site, which answers where it lies: with JSON or the bare address. */
export const postImage = async (form: FormData, signal?: AbortSignal): Promise<string> =>
  (
    await http.post<string>(UPLOAD_ROUTE, form, {
      baseURL: setting('WEB_SITE_BASE_URL'),
      responseType: 'text',
      headers: { 'Content-Type': 'multipart/form-data' },
      timeout: PHOTO_TIME_LIMIT_MS,
      signal,
    })
  ).data;

/**
 * Undefined without a user. When another user signs in, the list's key changes too, so the former
 * user's list is not shown to them.
 */
const useEmail = () => useAppSelector(({ auth }) => auth.user?.email);

export const useUserListingsQuery = (enabled: boolean) =>
  useQuery({ queryKey: ownListingKeys.list(useEmail()), queryFn: fetchListings, enabled });

export const useListingDetailsQuery = (id: string) =>
  useQuery({
    queryKey: ownListingKeys.details(id),
    queryFn: () => fetchListingDetails(id),
    enabled: id !== '',
    // Offline it fails and says so, in place of waiting.
    networkMode: 'always',
  });

/**
 * These are plain options and not a hook, so the caller has to pass in the email.
 */
export const listingAnalyticsOptions = (email: string | undefined, id: string) =>
  queryOptions({
    queryKey: ownListingKeys.analytics(email, id),
    queryFn: () => fetchListingAnalytics(id),
    enabled: id !== '',
  });

/**
 * Copies instead of changing in place, since the cached list is shared with its readers. With
 * listings "1" and "2" and `changed` "2", only "2" becomes a new object with the flag; "1" keeps
 * its reference.
 */
const withPendingChange = ({ listings, ...others }: UserListingsResponse, changed: string) => ({
  ...others,
  listings: listings.map((listing) =>
    listing.id === changed ? { ...listing, listingCreationInProgress: true } : listing,
  ),
});

export const useUpdateListingMutation = <Payload>(id: string) => {
  const queryClient = useQueryClient();
  const queryKey = ownListingKeys.list(useEmail());
  // `refetchQueries` also reaches a list that no mounted component is reading, where
  // `invalidateQueries` would by default only mark it as stale.
  const fetchList = () => void queryClient.refetchQueries({ queryKey });
  const whenClosed = useRef(() => {});
  // The cleanup reads the ref at unmount, not at mount, so it finds what `onError` put there in
  // the meantime. It does nothing if no update has failed; otherwise the list is fetched once
  // more, to pick up a change that arrived late.
  useEffect(() => () => whenClosed.current(), []);
  return useMutation({
    networkMode: 'always',
    mutationFn: (update: Update<Payload>) => updateListing(id, update),
    // Runs before `onSettled`, so the mark is in place when the refetch starts. If no list is
    // cached, the updater returns undefined and React Query writes nothing.
    onSuccess: () => {
      // Mark the listing as pending in the cached list until the refetch completes.
      queryClient.setQueryData<UserListingsResponse>(
        queryKey,
        (former) => former && withPendingChange(former, id),
      );
      // Details on screen are fetched again at once, others when next used. The mutation does not
      // wait for this.
      void queryClient.invalidateQueries({ queryKey: ownListingKeys.details(id) });
    },
    onError: () => {
      // What was stopped, or got no answer, may still arrive.
      whenClosed.current = fetchList;
    },
    onSettled: fetchList,
  });
};

/** Whether a listing is for sale. */
export const isActive = ({ status }: Pick<UserListing, 'status'>): boolean =>
  status?.toLowerCase() === 'active';

/** The server's `isSeller` flag or, without it, whether any listing is active. */
export const getIsFsboSeller = (answer?: UserListingsResponse): boolean =>
  answer?.isSeller ?? answer?.listings.some(isActive) ?? false;
