/*
 * Checks where an ad lands in a result list and how a click on it is tracked. The placement cases
 * compare ids only. The tracking cases replace `fetch` and watch the logger, to see what was
 * called and at which level a failure was logged.
 */
import type { ListingSummary } from './boats/types';
import { LOGGER } from './logging';

import { placeSpotlightAds, trackSpotlightAdClick, type SpotlightAd } from './ads';

const boat = (id: number): ListingSummary => ({ id, price: '$1' });
/**
 * The escaped blank at the end would reveal an address that was decoded or encoded again on its
 * way.
 */
const url = 'https://ads.example/7/click?a=%20';
const ad: SpotlightAd = {
  ...boat(7),
  actions: [
    { action: 'onclick', url },
    { action: 'onviewport', url: 'https://ads.example/other' },
  ],
};

// Columns: case, record ids, sponsored ids, ads, expected ids. With 11, 12, 13 sponsored, ad 7 and
// record 1, the ad goes behind 11: 11, 7, 12, 13, 1. A second ad is ignored, and an empty list
// gets no ad.
test.each([
  ['no sponsored boat', [1, 2], [], [ad], [7, 1, 2]],
  ['one', [1], [11], [ad], [11, 7, 1]],
  ['three', [1], [11, 12, 13], [ad], [11, 7, 12, 13, 1]],
  ['no ad', [1], [11, 12], [], [11, 12, 1]],
  ['two ads', [1], [], [ad, boat(8)], [7, 1]],
  ['nothing found', [], [], [ad], []],
])('the order with %s', (_what, records, sponsored, ads, expected) => {
  const placed = placeSpotlightAds(records.map(boat), sponsored.map(boat), ads);
  expect(placed.map(({ id }) => id)).toEqual(expected);
});

describe('tracking', () => {
  const send = jest.spyOn(globalThis, 'fetch');
  const log = jest.spyOn(LOGGER, 'error').mockImplementation(() => {});
  const warn = jest.spyOn(LOGGER, 'warn');

  beforeEach(() => jest.clearAllMocks());
  // Brings the real clock back even when the timeout test fails halfway.
  afterEach(() => jest.useRealTimers());

  test('calls the addresses of its own kind as they came', async () => {
    send.mockResolvedValue({ ok: true, status: 204 } as Response);
    await trackSpotlightAdClick(ad);
    // This listing has no actions, so it must add no call to the one before.
    await trackSpotlightAdClick(boat(1));
    expect(send.mock.calls).toEqual([[url, expect.objectContaining({ method: 'GET' })]]);
    expect(log).not.toHaveBeenCalled();
  });

  test('a refused call is only logged', async () => {
    send.mockResolvedValue({ ok: false, status: 404 } as Response);
    await trackSpotlightAdClick(ad);
    expect(log).toHaveBeenCalledWith('Spotlight ad tracking failed', {
      action: 'onclick',
      url,
      status: 404,
    });
  });

  test('a call that meets no network is not logged as an error, which would be a crash report', async () => {
    send.mockRejectedValue(new TypeError('Network request failed'));
    await trackSpotlightAdClick(ad);
    expect(warn).toHaveBeenCalledTimes(1);
    expect(log).not.toHaveBeenCalled();
  });

  test('gives up on a silent server after five seconds', async () => {
    jest.useFakeTimers();
    send.mockImplementation(
      (_url, options) =>
        new Promise((_resolve, reject) => {
          // The promise settles only through the abort signal, like a request that gets no answer.
          options?.signal?.addEventListener('abort', () =>
            reject(Object.assign(new Error('Aborted'), { name: 'AbortError' })),
          );
        }),
    );
    // Not awaited yet: it cannot settle until the fake clock has moved.
    const tracked = trackSpotlightAdClick(ad);
    // One millisecond before the limit nothing may be logged; the next one fires the abort.
    await jest.advanceTimersByTimeAsync(4999);
    expect(warn).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    await tracked;
    expect(warn).toHaveBeenCalledWith('Spotlight ad tracking failed', {
      action: 'onclick',
      url,
      error: 'Request timeout',
      timeout: 5000,
    });
  });
});
