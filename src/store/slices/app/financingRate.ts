/*
 * Keeps one loan rate in the store and on the device, and asks for a new one when the old is a day
 * old. Restoring has to come before asking: the age is judged by the date in the store, so without
 * it each start would send a request. Both thunks catch their own failures and dispatch them, so a
 * caller that awaits them learns the outcome from `corvexData`.
 */
import { CorvexLoanAPI, LOAN_PURPOSE_TYPES, LOAN_TYPES } from '@packages/financing-client';

import { STORAGE_KEY_PREFIX } from '@/constants/storage';
import { keyValueStore } from '@/platform/keyValueStore';
import type { AppThunk } from '@/store/types';
import { loggers } from '@/utils/logging';

import { setCorvexRateFailure, setCorvexRateSuccess } from './actions';

/** Where a lead or a rate request comes from, in the financing service's numbers. */
const SOURCES = { LEAD_SOURCE: { BDP: 101458 }, SUB_SOURCE: { BDP: 254 } } as const;

const STORAGE_KEY = `${STORAGE_KEY_PREFIX}corvex-data-rates`;
const HOUR_MS = 60 * 60 * 1000;
const HOURS_FRESH = 24;

/**
 * A missing date counts as 24 hours, so a first run asks at once. Whole hours are floored: 23
 * hours 59 minutes gives 23 and is still fresh. The absolute value lets a date that is far in the
 * future, after a clock change, go stale as well.
 */
const hoursSince = (date: Date | null): number =>
  date ? Math.floor(Math.abs(Date.now() - date.getTime()) / HOUR_MS) : HOURS_FRESH;

/** Takes up the rate that an earlier run left on the device. */
export const restoreCorvexRate = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    const text = await keyValueStore.getItem(STORAGE_KEY);
    if (!text) return;
    // JSON holds the date as text, and it must become a `Date` again because `hoursSince` calls
    // `getTime` on it.
    const { rate = null, lastUpdated } = JSON.parse(text);
    dispatch(
      setCorvexRateSuccess({ rate, lastUpdated: lastUpdated ? new Date(lastUpdated) : null }),
    );
  } catch (error) {
    loggers.corvex.error('Error restoring corvex interest rate:', error);
    dispatch(setCorvexRateFailure(error));
  }
};

/** Asks the financing service for its rate, at most once a day. */
export const getCorvexRate = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const age = hoursSince(getState().app.corvexData.lastUpdated);
  if (age < HOURS_FRESH) {
    loggers.corvex.warn(`Unable to refresh interest rate been less than 24 hours: ${age}`);
    return;
  }
  try {
    const [offer] = await CorvexLoanAPI.getRates({
      source: SOURCES.LEAD_SOURCE.BDP,
      subsource: SOURCES.SUB_SOURCE.BDP,
      purpose: LOAN_PURPOSE_TYPES.BOAT,
      loanType: LOAN_TYPES.NEW,
    });
    // An empty list ends here too. The old date stays in the store, so the next call tries again.
    if (offer?.teaserRate === undefined) throw new Error('The financing service offers no rate');
    const rate = { rate: offer.teaserRate, lastUpdated: new Date() };
    // A write that fails lands in the catch, and the store then gets the error instead of the new
    // rate.
    await keyValueStore.setItem(STORAGE_KEY, JSON.stringify(rate));
    dispatch(setCorvexRateSuccess(rate));
    loggers.corvex.info(`Successfully fetched interested rate: ${rate.rate}`);
  } catch (error) {
    loggers.corvex.error('Error feching corvex interest rate:', error);
    dispatch(setCorvexRateFailure(error));
  }
};
