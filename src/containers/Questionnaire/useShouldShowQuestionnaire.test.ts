/*
 * Checks the pause between two showings by moving a fake clock, with the date kept in the real
 * key-value store module.
 */
import { STORAGE_KEY_PREFIX } from '@/constants/storage';
import { keyValueStore } from '@/platform/keyValueStore';

import { questionnaireStorageService } from './useShouldShowQuestionnaire';

/**
 * Must match the key that the service builds, or the first test would write its broken date
 * elsewhere.
 */
const KEY = `${STORAGE_KEY_PREFIX}questionnaire_shown_date`;
const DAY_MS = 86_400_000;
const { markAsShown, shouldShowQuestionnaire } = questionnaireStorageService;

const daysLater = (days: number) => jest.setSystemTime(Date.now() + days * DAY_MS);

beforeEach(() => jest.useFakeTimers({ now: new Date('2027-01-05T12:00:00Z') }));
afterEach(() => jest.useRealTimers());

test('once shown, not again before the pause is over', async () => {
  // A text that is no date counts as never shown.
  await keyValueStore.setItem(KEY, 'no date');
  expect(await shouldShowQuestionnaire(60)).toBe(true);
  await markAsShown();
  expect(await shouldShowQuestionnaire(0)).toBe(true);
  // 59.99 days are too few; the next step reaches exactly 60, which is enough.
  daysLater(59.99);
  expect(await shouldShowQuestionnaire(60)).toBe(false);
  daysLater(0.01);
  expect(await shouldShowQuestionnaire(60)).toBe(true);
});

test('a device that cannot tell is not asked', async () => {
  jest.spyOn(keyValueStore, 'getItem').mockRejectedValueOnce(new Error('no storage'));
  expect(await shouldShowQuestionnaire(60)).toBe(false);
});
