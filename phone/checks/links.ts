/*
 * Checks that links and pushes lead to the boat they name, both in a running app and at a start. A
 * running app gets them as an event, a starting one through the options of `open`. A sign-in or
 * guest entry made in one run is kept for the next, so later starts go straight to the boat.
 */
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

  "an advertisement's link is credited with the boat that it opens": async (phone) => {
    const link = 'https://www.quaymart.example/boat/2021-cobalt-r8-1002/?utm_source=';
    await phone.open();
    await phone.signIn('bella.buyer');
    for (const source of ['running', 'started']) {
      // Otherwise the second round would find the "boat details" event of the first one and
      // compare the wrong calls.
      phone.log.calls.length = 0;
      if (source === 'running') await phone.tell('url', { url: link + source });
      else await phone.open({ link: link + source });
      await phone.see('Boat Details');
      await phone.rest();
      const at = (name: string, text: string) =>
        phone.log.calls.findIndex(
          (call) => call.name.endsWith(name) && JSON.stringify(call.args).includes(text),
        );
      const credited = at('setDefaultEventParameters', source);
      const shown = at('logEvent', 'boat details');
      // Positions in the log stand for time: 4 and 9 pass, 9 and 4 fail. A call that was not made
      // gives -1, which fails on either side.
      assert(credited >= 0 && credited < shown, `${source}: ${credited}, ${shown}`);
    }
  },

  "the link service's link starts the app at its boat, also when a sign-in comes first": async (
    phone,
  ) => {
    const link = 'quaymart://open?link_click_id=123';
    await phone.open();
    await phone.reply('RNBranch.redeemInitSessionResult', {
      uri: link,
      error: null,
      params: {
        '+clicked_branch_link': true,
        $canonical_url: 'https://www.quaymart.example/boat/2021-cobalt-r8-1002/',
      },
    });
    await phone.open({ link });
    await phone.press('guest_button');
    await phone.see('Boat Details');
    await phone.see('2021 Cobalt R8');

    // The guest's entry is remembered by now, so this start must reach the boat without a press.
    await phone.open({ link });
    await phone.see('Boat Details');
    await phone.see('2021 Cobalt R8');
  },
};
