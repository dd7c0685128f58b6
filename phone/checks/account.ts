import assert from 'node:assert/strict';

import type { Checks } from '../phone.ts';

export const checks: Checks = {
  'who signs in with Google stays signed in, also without a network': async (phone) => {
    await phone.open();
    await phone.press('google_button');
    await phone.rest();
    await phone.consent('continue');
    await phone.see('Browse By Type');
    await phone.online(false);
    await phone.open();
    await phone.press('my_boats_tab');
    await phone.see('Saved\nSearches');
  },

  // Any crash report fails a check, also one about an account without listings.
  'who signs out leaves neither a crash report nor anything on the phone': async (phone) => {
    await phone.open();
    await phone.signIn('bella.buyer');
    await phone.press('my_boats_tab');
    await phone.press('tab_inbox_button');
    await phone.press('Sam T.');
    await phone.type('message-input', 'Greetings, Bella');
    await phone.rest();
    assert.doesNotMatch(JSON.stringify(await phone.kept()), /Greetings/);
    // The first back press only closes the keyboard.
    await phone.back();
    await phone.back();
    await phone.press('My Account');
    await phone.press('more-cell-logout');
    await phone.choose('Logout');
    await phone.see('Continue as Guest');
    await phone.rest();
    const kept = JSON.stringify(await phone.kept());
    assert(!/bella/i.test(kept), kept);
  },

  'a full phone keeps its units, and lets its user sign out': async (phone) => {
    await phone.open();
    await phone.signIn('bella.buyer');
    await phone.press('my_boats_tab');
    await phone.press('My Account');
    await phone.press('Settings');
    await phone.press('Metric');
    await phone.rest();
    for (const change of ['multiSet', 'multiRemove']) {
      await phone.reply(`RNCAsyncStorage.${change}`, { error: 'database or disk is full' });
    }
    await phone.open();
    await phone.press('search_tab');
    await phone.see('200km from you');
    await phone.press('my_boats_tab');
    await phone.press('My Account');
    await phone.press('more-cell-logout');
    await phone.choose('Logout');
    await phone.see('Continue as Guest');
    await phone.rest();
    const reports = phone.log.faults.splice(0);
    assert(reports.length > 0);
    for (const report of reports) assert.match(report, /a crash report: .*disk is full/);
  },
};
