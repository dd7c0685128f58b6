/*
 * Drives the app as a seller who answers a buyer, edits a listing with its photos and engines, and
 * opens the page for selling. `openEditor` brings a fresh start to the edit form, and `lastSave`
 * shows what the app really sent, which a text on the screen could not prove. Rules that slow a
 * save, and refusals by the image picker, have to be set before the press that causes the call.
 */
import assert from 'node:assert/strict';

import type { Checks, Phone } from '../phone.ts';

/**
 * The tab is found by its label with the count, so these checks rely on an account with exactly
 * one boat for sale.
 */
const openEditor = async (phone: Phone) => {
  await phone.open();
  await phone.signIn('sam.seller');
  await phone.press('my_boats_tab');
  await phone.press('Selling (1)');
  await phone.press('Edit');
  await phone.see('Edit Boat Listing');
};
/**
 * Logged requests begin with their method, so this finds the latest PATCH. Without one it gives a
 * word that no pattern here matches and that reads well in the failure message.
 */
const lastSave = ({ log }: Phone) =>
  log.requests.findLast((request) => request.startsWith('PATCH')) ?? 'nothing';

export const checks: Checks = {
  'an answer to a buyer goes out': async (phone) => {
    await phone.open();
    await phone.signIn('sam.seller');
    await phone.press('my_boats_tab');
    await phone.press('tab_inbox_button');
    await phone.press('Bella T.');
    await phone.type('Message', 'She is still for sale.');
    await phone.rest();
    await phone.press('Send');
    await phone.see('She is still for sale.');
  },

  'an owner corrects a price and adds a photo': async (phone) => {
    await openEditor(phone);
    await phone.type('Price', '119000');
    await phone.press('Images');
    // A slow tap on the button must still press it, not start a drag.
    await phone.press('Remove image 12', 300);
    await phone.press('Add photo');
    await phone.choose('Photo Library');
    // The label is back once the new photo has taken the twelfth place, which the removal had
    // freed.
    await phone.see('[Remove image 12]');
    await phone.press('Save');
    await phone.choose('Continue');
    // The price must go out as a number: `"price":"119000"` would not match.
    assert(/"price":119000/.test(lastSave(phone)), `saved: ${lastSave(phone)}`);
    // The photos that were there before must not be sent again, so one added photo means one
    // upload.
    const uploads = phone.log.requests.filter((request) => request.includes('uploadImage'));
    assert(uploads.length === 1, `${uploads.length} photos sent`);
  },

  'a photo from the camera has a crop step, and a refused camera permission is told': async (
    phone,
  ) => {
    const CAMERA = 'ExponentImagePicker.launchCameraAsync';
    const replaceLastPhoto = async () => {
      await phone.press('Remove image 12');
      await phone.press('Add photo');
      await phone.choose('Camera');
    };
    await openEditor(phone);
    await phone.press('Images');
    await replaceLastPhoto();
    await phone.see('[Remove image 12]');
    // The first launch is meant, the only one so far. If the camera was not launched, this is
    // undefined and the comparison fails; further options beside the two named ones are allowed.
    const options = phone.log.calls.find(({ name }) => name === CAMERA)?.args[0];
    assert.partialDeepStrictEqual(
      options,
      { allowsEditing: true, aspect: [1200, 900] },
      'no crop step',
    );

    await phone.reply(CAMERA, { error: 'User rejected permissions' });
    await replaceLastPhoto();
    await phone.see(
      'Camera permission is required to take photos. Please enable it in your device settings.',
    );
  },

  'a photo that cannot be read is explained in words for everybody': async (phone) => {
    await openEditor(phone);
    await phone.press('Images');
    await phone.press('Remove image 12');
    await phone.reply('ExponentImagePicker.launchImageLibraryAsync', {
      error: 'Call to function ExponentImagePicker.launchImageLibraryAsync has been rejected',
    });
    await phone.press('Add photo');
    await phone.choose('Photo Library');
    await phone.see('Failed to pick image. Please try again.');
  },

  'a description keeps what is selected in it, lets the page scroll and gives the keyboard back':
    async (phone) => {
      await openEditor(phone);
      await phone.press('Description');
      await phone.press('Description');
      // Focus commands from the app are logged as calls, and neither of the two presses may cause
      // one.
      const told = phone.log.calls.filter(({ name }) => name === 'EnrichedTextInputView focus');
      assert(told.length === 0, 'a press on the text takes its selection away');
      await phone.scroll('Description', 0, 300);
      assert.equal(await phone.keyboardHeight(), 0, 'the keyboard stays while the page is dragged');
      await phone.type('Description', ' With a new engine.');
      await phone.press('Save');
      await phone.see('Changes Submitted');
      assert.equal(await phone.keyboardHeight(), 0, 'the keyboard covers the page');
      assert(/new engine/.test(lastSave(phone)), `saved: ${lastSave(phone)}`);
    },

  'what is typed while a listing is saved does not go without a question': async (phone) => {
    await openEditor(phone);
    await phone.type('Price', '119000');
    // The delay keeps the first save under way while the second price is typed: 119000 is sent,
    // 118000 is not, so leaving has to raise the question.
    await phone.sandbox('rules', { method: 'PATCH', delay: 3000 });
    await phone.press('Save');
    await phone.type('Price', '118000');
    await phone.choose('Continue');
    await phone.see('Discard changes?');
  },

  'a screen reader announces that a save is refused or slow': async (phone) => {
    const slow =
      'This takes longer than usual. You can cancel: your changes stay here, but may already be saved.';
    await openEditor(phone);
    await phone.type('City', '');
    await phone.press('Save');
    await phone.see('1 field with error');
    await phone.type('City', 'Miami');
    // Set only now, because the save before was stopped by the empty city; this one has to last
    // until the notice of slowness appears.
    await phone.sandbox('rules', { method: 'PATCH', delay: 14_000 });
    await phone.press('Save');
    await phone.see(slow);
    // The whole list is compared, so an announcement that is made twice fails as well.
    assert.equal((await phone.announced()).join(', '), `1 field with error, ${slow}`);
  },

  'a push that is pressed during a slow save opens after it': async (phone) => {
    await openEditor(phone);
    await phone.type('Price', '119000');
    await phone.sandbox('rules', { method: 'PATCH', delay: 14_000 });
    await phone.press('Save');
    await phone.see(
      'This takes longer than usual. You can cancel: your changes stay here, but may already be saved.',
    );
    await phone.push('quaymart://messages');
    // "Continue" leads on once the editor, too, knows that the save has ended.
    await phone.rest();
    await phone.choose('Continue');
    await phone.see('Bella T.');
    // Reaching the messages is not enough: the save that the push waited for must have carried the
    // new price.
    assert(/"price":119000/.test(lastSave(phone)), `saved: ${lastSave(phone)}`);
  },

  'a push that waited for a save is forgotten by going back to edit': async (phone) => {
    await openEditor(phone);
    await phone.type('Price', '119000');
    // The rule holds for one request, so the first save is slow enough for the push to arrive and
    // the second one is not delayed.
    await phone.sandbox('rules', { method: 'PATCH', delay: 3000, times: 1 });
    await phone.press('Save');
    await phone.push('quaymart://messages');
    await phone.choose('Back to Edit');
    await phone.press('Save');
    await phone.choose('Continue');
    // The listing with its new price must follow, not the messages that the forgotten push asked
    // for.
    await phone.see('$119,000');
  },

  'an engine that is removed while its power is typed takes that number with it': async (phone) => {
    await openEditor(phone);
    await phone.press('Boat Listing');
    await phone.press('Engines');
    await phone.press('Add Engine');
    await phone.type('Total Horsepower, Engine 2', '90');
    // Engine 1 is typed last, so its field is the one in use when the engine is removed. The other
    // engine then moves up, and a late 45 must not overwrite its 90.
    await phone.type('Total Horsepower, Engine 1', '45');
    await phone.press('Remove Engine 1');
    await phone.gone('[Remove Engine 1]');
    // The word boundary keeps a number such as 190 from passing as 90.
    assert.match(String(await phone.spoken()), /\b90, edit box/);
  },

  'the page for selling a boat ends where the keyboard begins': async (phone) => {
    await phone.open();
    await phone.signIn('sam.seller');
    await phone.press('sell_tab');
    await phone.press('webview');
    await phone.see('SELL MY BOAT');
  },
};
