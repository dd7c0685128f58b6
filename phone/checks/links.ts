import assert from 'node:assert/strict';

import type { Checks } from '../phone.ts';

const BOAT = 'quaymart://singlelisting/1002';

export const checks: Checks = {
  'a push opens its boat over a dialog, and the back key leads home': async (phone) => {
    await phone.open();
    await phone.signIn('bella.buyer');
    await phone.press('search_tab');
    await phone.press('results_filter_button');
    await phone.see('View more filters');
    await phone.push(BOAT);
    await phone.see('2021 Cobalt R8');
    await phone.see('Boat Details');
    await phone.back();
    await phone.see('Browse By Type');
  },

  'a link and a push start the app at their boat': async (phone) => {
    await phone.open();
    await phone.signIn('bella.buyer');
    for (const start of [{ link: BOAT }, { push: BOAT }, { link: BOAT, hasServices: false }]) {
      await phone.open(start);
      await phone.see('Boat Details');
      const texts = await phone.texts();
      assert(texts.includes('2021 Cobalt R8'), `${JSON.stringify(start)}: ${texts.slice(0, 9)}`);
    }
  },
};
