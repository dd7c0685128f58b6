import type { AxiosResponse } from 'axios';

import { readAnswer } from './answers';

test.each([
  ['nothing', { name: null, boats: [null, {}, { id: null }, { id: 7 }] }, { boats: [{ id: 7 }] }],
  [
    'the same code in another letter case',
    { whoAmI: 'BUYER', messages: [{ messageType: 'System', text: 'Sea RAY' }] },
    { whoAmI: 'buyer', messages: [{ messageType: 'system', text: 'Sea RAY' }] },
  ],
])('an answer that says %s is read as that', (_case, data, read) => {
  expect(readAnswer({ data, config: {} } as AxiosResponse).data).toEqual(read);
});
