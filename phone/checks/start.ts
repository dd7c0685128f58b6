/*
 * Checks that the app starts under poor conditions: without its services' keys, with a damaged
 * entry in its store, and with every module of the bundle loaded at once.
 */
import assert from 'node:assert/strict';

import type { Checks } from '../phone.ts';
import { PREFIX } from './account.ts';

/** Expected errors, of modules that need React Native's developer tools or its older renderer. */
const NEVER_LOADED =
  /UIManager|getViewManagerConfig|SegmentFetcher|DevMenu|DevSettings|undefined (value|or null) to object|defineProperty/;

export const checks: Checks = {
  'without the keys of its services the app starts, and guests get in': async (phone) => {
    await phone.open({ hasServices: false });
    await phone.press('guest_button');
    await phone.see('Browse By Type');
  },

  'an empty entry among the boats viewed last leaves Home open': async (phone) => {
    await phone.open();
    await phone.press('guest_button');
    await phone.see('Browse By Type');
    // The app is ended before its store is changed, so that the running app can't write over the
    // entry.
    phone.end();
    phone.kept().store[`${PREFIX}recents`] = '[null]';
    await phone.open();
    await phone.see('Browse By Type');
  },

  'every module of the bundle loads, also those that a screen asks for late': async (phone) => {
    await phone.open();
    const errors = await phone.loadAll();
    await phone.rest();
    // Moves the logged faults into the same list, so that expected ones are sorted out from both
    // sources alike.
    errors.push(...phone.log.faults.splice(0));
    const failed = errors.filter((error) => !NEVER_LOADED.test(error));
    assert(failed.length === 0, failed.join('; '));
  },
};
