/*
 * Plays through signing in and out and checks what the phone keeps afterwards. Each check acts on
 * the app through its phone and waits for a text to appear; several then look at the logged
 * requests and faults or at the stored records. Opening the app again within a check starts it on
 * what earlier steps left behind. The titles are the sentences that check.ts prints and filters
 * by.
 */
import assert from 'node:assert/strict';

import type { Checks, Phone } from '../phone.ts';

export const PREFIX = '40316e8b-a94b-414f-9db0-af1deb347985:';
/**
 * Joined with an underscore instead of PREFIX's colon, as Expo's SecureStore allows no colon in a
 * key.
 */
const SAFE_RECORD = '40316e8b-a94b-414f-9db0-af1deb347985_auth';

/**
 * Needs a screen that shows My Account, and returns once the app offers to go on as a guest.
 */
export const signOut = async (phone: Phone) => {
  await phone.press('My Account');
  await phone.press('more-cell-logout');
  await phone.choose('Logout');
  await phone.see('Continue as Guest');
};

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

  'a sign-in with Google goes on when the phone has ended the app behind the browser': async (
    phone,
  ) => {
    const redeemed = () => phone.log.requests.filter((request) => /oauth2.token/.test(request));
    // Answers the consent page outside the app and returns the link that the browser would have
    // opened. The redirect must stay manual, or fetch would follow it and the link would be lost.
    const linkBack = async () => {
      await phone.press('google_button');
      await phone.rest();
      const { headers } = await fetch(`${phone.page()}&answer=continue`, { redirect: 'manual' });
      return headers.get('location')!;
    };
    await phone.open();
    const link = await linkBack();
    // A link whose state differs from the one the app sent must not sign anyone in, nor even ask
    // for a token.
    await phone.open({ link: link.replace('state=', 'state=x') });
    await phone.see('Continue as Guest');
    assert.deepEqual(redeemed(), []);

    await phone.open({ link: await linkBack() });
    await phone.see('Browse By Type');
    // The link of the first, abandoned attempt arrives once more. It must neither end the session
    // nor be redeemed, so the count stays at one.
    await phone.open({ link });
    await phone.press('my_boats_tab');
    await phone.see('Saved\nSearches');
    assert.equal(redeemed().length, 1);
  },

  'an account that an earlier version kept in the plain store stays signed in': async (phone) => {
    await phone.open();
    await phone.signIn('bella.buyer');
    await phone.rest();
    const { store, secrets } = await phone.kept();
    // Recreates the earlier layout: the record lies in the plain store and the secrets are empty.
    store[`${PREFIX}auth`] = secrets[SAFE_RECORD]!;
    for (const key of Object.keys(secrets)) delete secrets[key];
    // The first start has to move the record out of the plain store, and the second has to manage
    // with the moved one alone.
    for (let starts = 0; starts < 2; starts++) {
      await phone.open();
      await phone.press('my_boats_tab');
      await phone.see('2021 Cobalt R8');
      assert.equal((await phone.kept()).store[`${PREFIX}auth`], undefined);
    }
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
    // An unsent message must not be stored even while its writer is signed in.
    assert.doesNotMatch(JSON.stringify(await phone.kept()), /Greetings/);
    // The first back press only closes the keyboard.
    await phone.back();
    await phone.back();
    await signOut(phone);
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
    // Set only after the metric units were saved, so that from here on neither a write nor a
    // removal succeeds.
    for (const change of [
      'RNCAsyncStorage.multiSet',
      'RNCAsyncStorage.multiRemove',
      'ExpoSecureStore.deleteValueWithKeyAsync',
    ]) {
      await phone.reply(change, { error: 'database or disk is full' });
    }
    await phone.open();
    await phone.press('search_tab');
    await phone.see('200km from you');
    await phone.press('my_boats_tab');
    await signOut(phone);
    await phone.rest();
    // Takes the expected reports out of the log, since any left there would fail the check; the
    // loop below makes sure that none had another cause.
    const reports = phone.log.faults.splice(0);
    assert(reports.length > 0);
    for (const report of reports) assert.match(report, /a crash report: .*disk is full/);
  },

  'the keyboard goes when the profile is saved: what it wrote then would be lost': async (
    phone,
  ) => {
    await phone.open();
    await phone.signIn('bella.buyer');
    await phone.press('my_boats_tab');
    await phone.press('My Account');
    await phone.press('more-cell-profile');
    await phone.type('first_name_input', 'Isabella');
    await phone.press('update_profile_button');
    await phone.see('Successfully Updated Your Profile Info.');
    assert.equal(await phone.keyboardHeight(), 0);
  },

  "a guest's old search is sent until an account takes or refuses it": async (phone) => {
    const path = '/secured/user/saved/searches';
    const sent = () =>
      phone.log.requests.filter((request) => /^POST .*saved\/searches/.test(request)).length;
    // Puts a guest's search into the plain store and lets the next attempt to send it fail once
    // with the given status. The rule has to be in place before the app opens, because the search
    // is sent at the start. The fault this causes is expected and is taken out of the log.
    const startWithSearch = async (status: number) => {
      const search = { type: 'boats', name: 'Old', search: { path: 'make=Sea+Ray' } };
      const { store } = await phone.kept();
      store[`${PREFIX}search`] = JSON.stringify([search]);
      await phone.sandbox('rules', { path, method: 'POST', status, times: 1 });
      await phone.open();
      assert.match(phone.log.faults.splice(0).join(), new RegExp(`status code ${status}`));
    };
    await phone.open();
    await phone.signIn('bella.buyer');
    await startWithSearch(400);
    await phone.open();
    // A 400 is a refusal: the search was sent once and is not sent again at the next start.
    assert.equal(sent(), 1);

    await startWithSearch(500);
    await phone.press('my_boats_tab');
    await signOut(phone);
    await phone.signIn('sam.seller');
    await phone.rest();
    // One request was answered with 400, the second with 500. That one left the search waiting
    // through the sign-out, so the next account to sign in sends it as the third.
    assert.equal(sent(), 3);
  },
};
