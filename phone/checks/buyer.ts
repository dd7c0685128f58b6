import assert from 'node:assert/strict';

import type { Checks } from '../phone.ts';

export const checks: Checks = {
  'a guest finds a boat and swipes through its photos': async (phone) => {
    await phone.open();
    await phone.press('Guest Login Button');
    await phone.press('Search Button');
    await phone.press('2019 Sea Ray Sundancer 320');
    await phone.see('Boat Details');
    await phone.press('Photo 1');
    await phone.drag(-200, 0);
    await phone.rest();
    assert(phone.log.gestures > 0, 'no animation took the gesture');
  },

  'a photo from the camera finds boats': async (phone) => {
    await phone.open();
    await phone.signIn('bella.buyer');
    await phone.press('image_recognition_button');
    await phone.choose('Take photo');
    await phone.press('submit-button');
    await phone.see('Match Found');
  },

  'a push opens its boat over a dialog, and the back key leads home': async (phone) => {
    await phone.open();
    await phone.signIn('bella.buyer');
    await phone.press('Search Button');
    await phone.press('results_filter_button');
    await phone.see('View more filters');
    await phone.tell('handleUrlCalled', {
      url: 'quaymart://singlelisting/1002',
      context: { action: { type: 'openUrl', data: '' }, source: 0 },
    });
    await phone.see('2021 Cobalt R8');
    await phone.see('Boat Details');
    await phone.back();
    await phone.see('Browse By Type');
  },
};
