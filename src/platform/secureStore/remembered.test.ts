/*
 * Runs `remembered` over a store held in a Map, whose mocks count the reads and can make a write
 * fail.
 */
import { remembered } from './remembered';

test('each entry is read once; a write that fails is no longer remembered', async () => {
  const kept = new Map([['token', 'one']]);
  const store = {
    getItem: jest.fn(async (key: string) => kept.get(key) ?? null),
    setItem: jest.fn(async (key: string, text: string) => void kept.set(key, text)),
    removeItem: async (key: string) => void kept.delete(key),
  };
  const fast = remembered(store);

  // Both reads of 'token' start at once and share one promise, so the store sees two reads:
  // 'token' and 'none'.
  expect(await Promise.all(['token', 'token', 'none'].map(fast.getItem))).toEqual([
    'one',
    'one',
    null,
  ]);
  await fast.setItem('token', 'two');
  expect(await fast.getItem('token')).toBe('two');
  expect(store.getItem).toHaveBeenCalledTimes(2);

  store.setItem.mockRejectedValueOnce(new Error('full'));
  await expect(fast.setItem('token', 'three')).rejects.toThrow('full');
  // The failed write dropped 'three' from the cache, so this reads the store again, which still
  // holds 'two'.
  expect(await fast.getItem('token')).toBe('two');
  await fast.removeItem('token');
  expect(await fast.getItem('token')).toBeNull();
});
