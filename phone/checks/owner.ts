import assert from 'node:assert/strict';

import type { Checks } from '../phone.ts';

export const checks: Checks = {
  'an answer to a buyer goes out': async (phone) => {
    await phone.open();
    await phone.signIn('sam.seller');
    await phone.press('My Boats Button');
    await phone.press('tab_inbox_button');
    await phone.press('Bella T.');
    await phone.type('Message', 'She is still for sale.');
    await phone.rest();
    await phone.press('Send');
    await phone.see('She is still for sale.');
  },

  'an owner corrects a price, and adds to the description': async (phone) => {
    await phone.open();
    await phone.signIn('sam.seller');
    await phone.press('My Boats Button');
    await phone.press('Selling (1)');
    await phone.press('Edit');
    await phone.type('Price', '119000');
    await phone.type('Description', ' Don’t wait!');
    await phone.press('Save');
    await phone.choose('Continue');
    const saved = phone.log.requests.find((request) => request.startsWith('PATCH'));
    assert(/"price":119000/.test(saved ?? ''), `saved: ${saved}`);
    assert(/<p>Clean boat\.<\/p><p>[^<]+ Don’t wait!<\/p>/.test(saved ?? ''), `saved: ${saved}`);
  },
};
