/*
 * Checks what the app tells the SDKs for statistics, marketing, links and consent. Answers of
 * native functions are set first, then the app is used, and then the log of native calls is read
 * through `called`. That log goes on over restarts, so a check empties it or compares it with an
 * earlier count when only later calls matter. Where calls may still be on their way, the phone
 * comes to rest before the log is read.
 */
import assert from 'node:assert/strict';
import { setTimeout as wait } from 'node:timers/promises';

import type { Checks, Phone } from '../phone.ts';
import { signOut } from './account.ts';

/**
 * Gives one list of arguments per call, oldest first, so the length is the number of calls and the
 * last entry is the latest call.
 */
const called = (phone: Phone, name: string) =>
  phone.log.calls.filter((call) => call.name === name).map(({ args }) => args);

export const checks: Checks = {
  'what is shared is told with its target, and a dismissed sheet is not': async (phone) => {
    await phone.open();
    await phone.press('guest_button');
    await phone.press('search_tab');
    await phone.press('2019 Sea Ray Sundancer 320');
    // A function, so that each use looks at the log anew.
    const shares = () =>
      called(phone, 'NativeRNFBTurboAnalytics.logEvent').filter(([name]) => name === 'share');
    await phone.press('Share');
    await phone.rest();
    // No target has been set for the sheet yet, which stands for a dismissed one, and nothing may
    // be reported.
    assert.deepEqual(shares(), []);
    await phone.reply('ShareSheet.share', 'com.example.chat/com.example.chat.ui.ShareActivity');
    await phone.press('Share');
    await phone.rest();
    // The target is what follows the slash, without its last part:
    // `com.example.chat.ui.ShareActivity` gives `com.example.chat.ui`.
    assert.equal((shares()[0]?.[1] as { method: string }).method, 'com.example.chat.ui');
  },

  'the marketing service knows who started without a network, and marks price drops': async (
    phone,
  ) => {
    await phone.open();
    await phone.signIn('bella.buyer');
    await phone.online(false);
    await phone.open();
    const starts = () => called(phone, 'RNIterableAPI.initializeWithApiKey').length;
    // Taken after the start without a network, so the return of the network has to add exactly
    // one.
    const before = starts();
    const news = { messageId: '1', createdAt: Date.now(), read: false };
    await phone.reply('RNIterableAPI.getInAppMessages', [
      { ...news, customPayload: { listing_id: '1002' } },
    ]);
    await phone.online(true);
    await phone.press('my_boats_tab');
    await phone.see('Price Drop');
    await phone.rest();
    assert.equal(starts(), before + 1, `it was started ${starts() - before} times`);
  },

  'the marketing service learns whose day begins, and who signs in after somebody else': async (
    phone,
  ) => {
    // Walks through the log in order and remembers the address set last, so each event comes out
    // with the user it names and the user the service knew at that moment. The double brackets
    // keep the three values together, as `flatMap` removes one level.
    const events = () => {
      let user: unknown;
      return phone.log.calls.flatMap(({ name, args }) => {
        if (name === 'RNIterableAPI.setEmail') [user] = args;
        const [event, payload] = args as [string, { userId?: string }];
        return name === 'RNIterableAPI.trackEvent' ? [[event, payload.userId, user]] : [];
      });
    };
    await phone.open();
    await phone.signIn('bella.buyer');
    // Without this record the next start counts as the first of the day and must report a session.
    delete (await phone.kept()).store.eventsTrackerMetadata;
    // Drops the calls of the preparing sign-in, which would otherwise head the list.
    phone.log.calls.length = 0;
    await phone.open();
    await phone.press('my_boats_tab');
    await signOut(phone);
    await phone.signIn('sam.seller');
    await phone.rest();
    const [bella, sam] = ['bella.buyer@test.example', 'sam.seller@test.example'];
    assert.deepEqual(events(), [
      ['sessionStart', bella, bella],
      ['login', sam, sam],
    ]);
  },

  'a marketing link that cannot be resolved is asked for once, whenever it is pressed': async (
    phone,
  ) => {
    await phone.open();
    await phone.signIn('bella.buyer');
    // The number of the round is also the count expected in all: a repeated request would exceed
    // it, and a second press that is ignored would fall short.
    for (const times of [1, 2]) {
      await phone.push('https://links.quaymart.example/a/1');
      // The SDK passes each link on after a second.
      await wait(3500);
      assert.equal(called(phone, 'RNIterableAPI.handleAppLink').length, times);
    }
  },

  'the marketing service gets a new web token when it asks for one again': async (phone) => {
    await phone.open();
    await phone.signIn('bella.buyer');
    await phone.rest();
    // Set after the first token has been passed on, so that a new one can be told from it.
    await phone.sandbox('rules', {
      path: '/secured/token/iterable',
      status: 200,
      body: { token: 'second' },
    });
    await phone.tell('handleAuthCalled');
    await phone.tell('handleAuthCalled');
    await phone.rest();
    const tokens = called(phone, 'RNIterableAPI.passAlongAuthToken').flat();
    // The service asks twice, yet the new token may appear once in the list.
    assert.deepEqual(tokens, ['sandbox-token-1', 'second']);
  },

  'a consent service that cannot start holds nothing up, and its row says so': async (phone) => {
    await phone.open();
    await phone.reply('ConsentService.initialise', { error: 'no answer' });
    await phone.reply('ConsentService.showPreferences', { error: 'not ready' });
    // The refusals apply from this second start on; the first one only made a phone to set them
    // on.
    await phone.open();
    // Events found below must come from after the failed start.
    phone.log.calls.length = 0;
    await phone.press('guest_button');
    await phone.see('Browse By Type');
    await phone.rest();
    assert.notDeepEqual(called(phone, 'RNIterableAPI.trackEvent'), []);

    await phone.tell('url', { url: 'quaymart://my-account' });
    await phone.press('Consent Management');
    await phone.see('Consent Management could not start. Please restart the app.');
  },

  'a refusal of consent outlasts a start, whatever the service lists where no law applies': async (
    phone,
  ) => {
    const all = (enabled: boolean) => ({ analytics: { enabled }, marketing: { enabled } });
    await phone.open();
    await phone.press('guest_button');
    await phone.see('Browse By Type');
    await phone.reply('ConsentService.getPurposes', all(false));
    // The app learns of the change by this event, so the new answer has to be in place before it.
    await phone.tellExpo('ConsentService', 'onChange', {});
    await phone.rest();

    // Neither an empty list nor one that allows everything may undo the refusal at the next start.
    for (const purposes of [{}, all(true)]) {
      await phone.reply('ConsentService.getPurposes', purposes);
      phone.log.calls.length = 0;
      await phone.open();
      await phone.see('Browse By Type');
      const forbidden = [
        'ConsentService.agreeToAll',
        'NativeRNFBTurboAnalytics.logEvent',
        'RNIterableAPI.trackEvent',
      ];
      const made = forbidden.filter((name) => called(phone, name).length > 0);
      assert.deepEqual(made, [], `${JSON.stringify(purposes)}: ${made}`);
    }
  },

  'what the user refuses, the SDKs no longer collect by themselves, until it is allowed again':
    async (phone) => {
      await phone.open();
      await phone.press('guest_button');
      await phone.see('Browse By Type');
      // The refusal comes first, so the second round shows that collecting is switched on again.
      for (const enabled of [false, true]) {
        const purposes = { analytics: { enabled }, marketing: { enabled } };
        await phone.reply('ConsentService.getPurposes', purposes);
        await phone.tellExpo('ConsentService', 'onChange', {});
        await phone.rest();
        // The last argument of the latest call is the switch. Without a call this is undefined,
        // which equals neither true nor false, so a forgotten SDK fails.
        const last = (name: string) => called(phone, name).at(-1)?.at(-1);
        assert.equal(last('NativeRNFBTurboAnalytics.setAnalyticsCollectionEnabled'), enabled);
        assert.equal(last('NativeRNFBTurboPerf.setPerformanceCollectionEnabled'), enabled);
        assert.equal(last('FBSettings.setAutoLogAppEventsEnabled'), enabled);
        // This function switches tracking off, so it gets the opposite value: true after a
        // refusal.
        assert.equal(last('RNBranch.disableTracking'), !enabled);
      }
    },
};
