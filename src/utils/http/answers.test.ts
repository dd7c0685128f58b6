/*
 * Checks how readAnswer removes nulls and empty objects from a response body.
 */
import type { AxiosResponse } from 'axios';

import { readAnswer } from './answers';

test('what says nothing is left out of an answer, and all else stays to the letter', () => {
  // The entry { id: null } goes too: without its null it is empty, and lists are filtered after
  // their entries.
  const data = { name: null, type: 'FSBO', boats: [null, {}, { id: null }, { id: 7 }] };
  const read = { type: 'FSBO', boats: [{ id: 7 }] };
  expect(readAnswer({ data, config: {} } as AxiosResponse).data).toEqual(read);
});

test('a boat has as many engines as are listed, also when nothing is known of one', () => {
  const data = { engines: [{ make: null }, { make: 'Example' }] };
  // Only the null inside the first engine goes.
  const read = { engines: [{}, { make: 'Example' }] };
  expect(readAnswer({ data, config: {} } as AxiosResponse).data).toEqual(read);
});
