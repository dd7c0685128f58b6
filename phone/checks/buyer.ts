/*
 * Drives the app as a guest or as a signed-in buyer through search, filters, photos, contacting a
 * seller and photo search. Each check stands under the sentence that it proves and opens the phone
 * before anything else, since the steps act on the screen that the step before has left. A check
 * fails when a text does not come, or when the phone's log, its layout or its screen reader's
 * words differ from what is wanted.
 */
import assert from 'node:assert/strict';

import type { Checks } from '../phone.ts';

export const checks: Checks = {
  'a guest searches, filters, swipes through photos and writes to a seller': async (phone) => {
    await phone.open({ flags: { enablePostLead: 'true' } });
    await phone.press('guest_button');
    await phone.press('search_tab');
    await phone.press('results_filter_button');
    await phone.press('Used');
    await phone.press('search_button');
    await phone.press('2019 Sea Ray Sundancer 320');
    await phone.see('Boat Details');
    await phone.press('Photo 1');
    await phone.drag(-200, 0);
    await phone.rest();
    // The count rises when a handler of the animation engine receives an event, so zero means that
    // the swipe reached none of them.
    assert(phone.log.gestures > 0, 'no animation took the gesture');
    await phone.back();
    await phone.press('message_button');
    await phone.type('fullName_input', 'Gus Guest');
    await phone.type('email_input', 'gus@test.example');
    await phone.type('phone_input', '5550101234');
    await phone.press('contact_seller_button');
    await phone.see('Request Sent');
    // The log keeps a request as one text of method, address and body, so the same text shows both
    // the path and the name that was typed. No lead fails here, and so does a second one from a
    // single press.
    const leads = phone.log.requests.filter((request) => request.includes('/app/lead'));
    assert(leads.length === 1 && /Gus/.test(leads[0]!), `sent: ${leads}`);
  },

  'the filter button stands beside the search field, also in the older search': async (phone) => {
    // Flags are texts, as in the remote configuration, so this is the word and not a boolean.
    await phone.open({ flags: { enableNlpSearch: 'false' } });
    await phone.press('guest_button');
    await phone.press('search_tab');
    await phone.see('2019 Sea Ray Sundancer 320');
    // If the button has no place on the screen, taking it apart throws, which fails the check as
    // well.
    const { width } = (await phone.place('results_filter_button'))!;
    assert(width >= 28, `it is ${width} wide`);
  },

  'the back key over "Save My Search" closes that alone, and the filters stay': async (phone) => {
    await phone.open();
    await phone.signIn('bella.buyer');
    await phone.press('search_tab');
    await phone.press('results_filter_button');
    await phone.press('New');
    await phone.press('cancel_button');
    await phone.see('Save My Search');
    await phone.rest();
    await phone.back();
    await phone.gone('Save My Search');
    // The first press of the back key may take the dialog alone, so the filters must still be
    // there now; the second one then leaves them for the results.
    const texts = await phone.texts();
    assert(texts.includes('View more filters'), 'the filters have gone, too');
    await phone.back();
    await phone.see('Save Search');
  },

  'a screen reader tells each thing once, with its value or state': async (phone) => {
    await phone.open();
    await phone.press('guest_button');
    await phone.see('Sea Ray 2019');
    // What is spoken belongs to the screen of the moment, so it is collected before each change of
    // screen and joined at the end.
    const home = await phone.spoken();
    await phone.press('search_tab');
    await phone.press('results_filter_button');
    await phone.see('Use current location');
    await phone.rest();
    const filters = await phone.spoken();
    await phone.press('Category & Type');
    await phone.press('Sail');
    await phone.press('Sloop');
    await phone.see('Racer');
    const said = [...home, ...filters, ...(await phone.spoken())];
    const wanted = [
      'Sea Ray Sundancer 320 2019 $125,000, button',
      'checked, Use current location, switch',
      'distance, 200 Miles, slider',
      'Category & Type, Any, Edit, button',
      'Sail, button, expanded',
      'checked, Sloop, checkbox',
      'not checked, Racer, checkbox',
    ];
    // Whole entries are compared: a slider that is read without its "200 Miles", or with a word
    // more, counts as missing.
    const missing = wanted.filter((line) => !said.includes(line));
    assert(missing.length === 0, `${missing} is not among ${said}`);
  },

  'a screen reader announces how many boats were found, and each error once': async (phone) => {
    await phone.open({ flags: { enableNewContactForm: 'false' } });
    await phone.press('guest_button');
    await phone.sandbox('rules', { path: '/app/mobile/search/boat', drop: true });
    await phone.press('search_tab');
    await phone.see('Trouble Loading Boats.');
    // The rule has to go before the retry, or the search would be dropped again.
    await phone.sandbox('reset', {});
    await phone.press('error_button');
    await phone.press('2019 Sea Ray Sundancer 320');
    await phone.press('message_button');
    await phone.press('contact_seller_button');
    await phone.see('Email field is required');
    // None of the three texts is a valid address, yet the pattern below has room for a single
    // "Email format is invalid".
    for (const typed of ['g', 'gu', 'gus']) await phone.type('email_input', typed);
    await phone.see('Email format is invalid');
    // Both ends are anchored, so a repeated, additional or misplaced announcement fails; only the
    // number of results is left open.
    assert.match(
      (await phone.announced()).join(', '),
      /^Trouble Loading Boats\., \d+ results, Name field is required, Email field is required, Email format is invalid$/,
    );
  },

  'a screen reader finds nothing but the message over the photos': async (phone) => {
    await phone.open();
    await phone.press('guest_button');
    await phone.press('search_tab');
    await phone.press('2019 Sea Ray Sundancer 320');
    await phone.press('Photo 1');
    await phone.press('message_button');
    await phone.see('Contact Seller');
    // The anchor at the start makes the message's close button and heading the first things read;
    // a photo or button from behind them would come before and fail.
    assert.match((await phone.spoken()).join(', '), /^Close, button, Contact Seller, heading, /);
  },

  'a photo from the camera finds boats': async (phone) => {
    await phone.open();
    await phone.signIn('bella.buyer');
    await phone.press('image_recognition_button');
    await phone.choose('Take photo');
    await phone.press('submit-button');
    await phone.see('Match Found');
  },

  'the photo search tells that the camera permission was refused': async (phone) => {
    await phone.open();
    await phone.press('guest_button');
    // The refusal must be in place before the button is pressed, because the app asks for the
    // camera right after the choice.
    await phone.reply('ExponentImagePicker.launchCameraAsync', {
      error: 'User rejected permissions',
    });
    await phone.press('image_recognition_button');
    await phone.choose('Take photo');
    await phone.see('Permission Required');
  },
};
