/*
 * Joins the user's listings with their statistics and gives them out as cards ready to draw. One
 * query loads the listings, then one more runs for each listing, and the two are matched by
 * position. The plain functions above the hook turn price, date and media into text, with a
 * fallback for missing values. Once the listings are known, the hook also reports to analytics
 * whether the user is a seller.
 */
import type { ListingCardItem } from '@packages/seller';
import { useQueries } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';

import {
  getIsFsboSeller,
  isActive,
  listingAnalyticsOptions,
  useUserListingsQuery,
  type Amount,
  type UserListing,
} from '@/queries/ownListings';
import { useAppSelector, useHasAccount } from '@/store/hooks';
import { setUserProperty, USER_PROPERTIES } from '@/utils/analytics';
import { formatBoatProductName } from '@/utils/boats/texts';

/**
 * Commas go first because parseFloat stops at them: '5,000' would give 5 instead of 5000. A
 * missing amount becomes the text 'undefined', which parses to NaN and so comes back as undefined;
 * 0 stays 0.
 */
export const readAmount = (amount?: Amount): number | undefined => {
  const number = parseFloat(String(amount).replaceAll(',', ''));
  return Number.isNaN(number) ? undefined : number;
};

/**
 * Shows whole units: 100000 in USD gives '$100,000'.
 */
const formatAmount = (amount: number, currency: string): string => {
  try {
    return new Intl.NumberFormat('en-US', {
      style: 'currency',
      currency,
      minimumFractionDigits: 0,
      maximumFractionDigits: 0,
    }).format(amount);
  } catch {
    // Intl throws a RangeError on a malformed currency code; one bad listing must not break the
    // whole list.
    return `${currency} ${amount}`;
  }
};

/**
 * The default covers a listing without a price. An amount of 0 is still shown as a price, since
 * only undefined counts as missing.
 */
const formatAskingPrice = ({
  amount,
  currency,
  hide,
}: Partial<UserListing['price']> = {}): string => {
  const asked = readAmount(amount);
  return hide || asked === undefined || !currency ? 'Request price' : formatAmount(asked, currency);
};

/** Parses a date without a time as local midnight, not UTC, so that the day does not shift. */
const readMoment = (text: string): Date =>
  new Date(/^\d{4}-\d\d-\d\d$/.test(text) ? `${text}T00:00` : text);

/**
 * A missing or unreadable expiry gives an invalid date, whose time is NaN, and so no text.
 * '2027-03-05' gives 'Mar 5, 2027'.
 */
export const formatExpiry = (expiry?: string): string | undefined => {
  const date = readMoment(expiry ?? '');
  return Number.isNaN(date.getTime())
    ? undefined
    : date.toLocaleDateString('en-US', { month: 'short', day: 'numeric', year: 'numeric' });
};

/** A listing as its card shows it. */
export const toListingCard = (
  { id, status, price, date, location, owner, media, boat, listingCreationInProgress }: UserListing,
  tier?: string,
  analytics?: ListingCardItem['analytics'],
): ListingCardItem => {
  // Only the first medium is looked at: if it has no externalUrl, the card has no picture, even
  // when a later one has.
  const [picture] = media ?? [];
  return {
    id,
    status: status?.toLowerCase(),
    image: picture && 'externalUrl' in picture ? picture.externalUrl : undefined,
    title: formatBoatProductName(boat),
    price: formatAskingPrice(price),
    expiresAt: formatExpiry(date?.expiry),
    location: [location?.city, location?.countrySubDivisionCode].filter(Boolean).join(', '),
    sellerName: owner?.displayName ?? '',
    analytics,
    tier: tier ?? null,
    isPendingChanges: listingCreationInProgress,
  };
};

/** Statistics that failed to load. Having no date makes the card show an error and a retry. */
const FAILED = { impressions: '-', views: '-', saves: '-' };

/** The user's own listings as cards, each with its figures. */
export const useUserListings = () => {
  const hasAccount = useHasAccount();
  const email = useAppSelector(({ auth }) => auth.user?.email);
  const { data, refetch, ...query } = useUserListingsQuery(hasAccount);

  // The queries keep the order of the listings; the cards rely on this when they pick their
  // figures by index.
  const figures = useQueries({
    queries: (data?.listings ?? []).map(({ id }) => ({
      ...listingAnalyticsOptions(email, id),
      enabled: hasAccount && Boolean(id),
    })),
    combine: (results) => ({
      answers: results.map(({ data: answer, isLoading, isError }) => {
        // Undefined means still loading, and null means no answer without an error, as when the
        // query is disabled. Figures that arrived earlier win over a later error.
        if (isLoading) return undefined;
        return answer ?? (isError ? FAILED : null);
      }),
      refetch: () => Promise.all(results.map((result) => result.refetch())),
    }),
  });

  // Stays undefined until the listings arrive, so nothing is reported before the answer is known.
  // The effect depends on the value alone, so a refetch with the same result sends nothing.
  const isSeller = data && getIsFsboSeller(data);
  useEffect(() => {
    if (isSeller !== undefined) void setUserProperty(USER_PROPERTIES.FSBO_SELLER, String(isSeller));
  }, [isSeller]);

  const listingData = useMemo(
    () =>
      (data?.listings ?? []).map((listing, index) =>
        toListingCard(listing, data?.packages?.[listing.id]?.localName, figures.answers[index]),
      ),
    [data, figures.answers],
  );
  // The active count is taken from the cards, whose status is already in lower case, not from the
  // raw listings.
  return {
    ...query,
    listingData,
    activeListingLength: listingData.filter(isActive).length,
    /** Fetches the listings and their figures again. */
    refetch: () => Promise.all([refetch(), figures.refetch()]),
  };
};
