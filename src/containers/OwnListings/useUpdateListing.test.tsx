/** @jest-environment ./jest/sandboxEnvironment.js */
import type { ValidListing } from '@packages/seller';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { crashReports } from '@/platform/crashReports';
import { testDoor } from '@/platform/testDoor';
import { fetchListings, ownListingKeys } from '@/queries/ownListings';

import { store } from '@/store';
import { getUserSession } from '@/store/session';

import { AppState, queryClient } from '../../../jest/AppState';
import { sandbox, signInAs } from '../../../jest/sandbox';
import { transformFormDataToPayload } from './listingPayload';
import { readUploadedAddress } from './photoUploads';
import { useUpdateListing } from './useUpdateListing';

const UPLOAD = '/fsbo/rest/uploadImage';
/**
 * Not an http(s) address, so the code under test treats it as a photo still on the device and
 * uploads it.
 */
const PHOTO = 'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJ';
const WEB_PHOTO = 'https://photos.test/1.jpg';

const LISTING: ValidListing = {
  price: 125_000,
  length: 32,
  hullMaterial: 'ferro Cement',
  country: 'US',
  city: 'Miami',
  state: 'FL',
  zip: '331 01',
  description: '<p>Clean boat.</p>',
  images: [{ id: '1', uri: WEB_PHOTO }],
};

/**
 * Lets a case name only the fields it changes; the rest comes from LISTING, which holds valid
 * values.
 */
const send = (changes: Partial<ValidListing>) =>
  transformFormDataToPayload({ ...LISTING, ...changes }).listing;

test('what the form holds becomes what the backend understands', () => {
  // Picks the edges of the converters: a negative speed, an emptied text, 0 horsepower, null hours
  // and an engine with nothing but a make.
  const changes: Partial<ValidListing> = {
    cruisingSpeed: -5,
    accommodations: '',
    youtubeUrl: ' https://youtu.be/abc123 ',
    engines: [
      { engineType: 'inboard', fuelType: 'lpg', totalHorsepower: 0, engineHours: null },
      { engineMake: 'Example' },
    ],
  };
  // cruisingSpeed is absent because -5 becomes undefined and JSON drops it. The 0 horsepower stays
  // a number, while null hours turn into an empty text.
  expect(JSON.parse(JSON.stringify(send(changes)))).toEqual({
    description: '<p>Clean boat.</p>',
    price: 125_000,
    length: 32,
    city: 'Miami',
    countrySubDivisionCode: 'FL',
    postalCode: '331 01',
    countryCode: 'US',
    hullMaterial: 'Ferro cement',
    accommodations: '',
    photos: [WEB_PHOTO],
    video: ' https://youtu.be/abc123 ',
    engines: [
      {
        id: expect.stringMatching(/^engine-0-\d+$/),
        engine: 'Inboard',
        fuelType: 'Lpg',
        engineMake: '',
        engineModel: '',
        horsePower: 0,
        engineHours: '',
      },
      expect.objectContaining({ engine: 'Other', fuelType: 'Other', engineMake: 'Example' }),
    ],
  });
  expect(send({ hullMaterial: 'pvc' }).hullMaterial).toBe('PVC');
});

// Emptying a field has to reach the server, so it may not become undefined, which would leave the
// old value in place. In the engine row the list is not empty, but its one unsaved engine is
// blank, so [] is sent.
test.each<[string, Partial<ValidListing>, object]>([
  ['what was emptied', { hin: '', maxSpeed: null }, { hin: '', maxSpeed: '' }],
  ['a video taken away', { youtubeUrl: '' }, { video: '' }],
  ['an empty tank', { fuelCapacity: 0 }, { fuelTank: 0 }],
  ['the last engine replaced by an empty one', { engines: [{}] }, { engines: [] }],
])('%s is sent as empty', (_case, changes, sent) => {
  expect(send(changes)).toMatchObject(sent);
});

test.each([
  ['a record', '{"url":"https://a.test/1.jpg"}', 'https://a.test/1.jpg'],
  ['another key', '{"url":"","link":"https://a.test/1.jpg"}', 'https://a.test/1.jpg'],
  ['a bare address', 'https://a.test/1.jpg', 'https://a.test/1.jpg'],
  ['JSON text', '"https://a.test/1.jpg"', 'https://a.test/1.jpg'],
])('an upload is answered with %s', (_case, answer, address) => {
  expect(readUploadedAddress(answer)).toBe(address);
});

// The sign-in page and the half record are not valid JSON, so they are judged as plain text and
// fail on the characters < and ". The 7 does parse, but is neither a text nor a record.
test.each([
  ['nothing', '', 'an empty string URL'],
  ['no known key', '{"url":""}', 'no recognizable image URL'],
  ["a network's sign-in page", '<html>Welcome to our wifi</html>', 'no recognizable image URL'],
  ['half a record', '{"url":"https://www.exam', 'no recognizable image URL'],
  ['a number', '7', 'Invalid response format'],
])('an upload answered with %s has failed', (_case, answer, message) => {
  expect(() => readUploadedAddress(answer)).toThrow(message);
});

describe('a save', () => {
  // Signs in, mounts the hook for listing 1001 and returns a function that saves. Calls to one
  // returned function share the mounted hook, which the cases that save twice depend on.
  const openEditor = async () => {
    await signInAs('sam.seller@test.example');
    const { result } = await renderHook(() => useUpdateListing('1001'), { wrapper: AppState });
    // catch(String) turns a rejected save into its text, so a case can look for the status code in
    // the outcome instead of catching an error.
    return (images: ValidListing['images']) =>
      act(() => result.current.updateListing({ ...LISTING, images }).catch(String));
  };
  const save = async (images: ValidListing['images']) => (await openEditor())(images);
  const reports = jest.spyOn(crashReports, 'recordError');
  // Read anew at each call, because reports may still arrive while waitFor is polling.
  const reported = () => reports.mock.calls.map(([error]) => (error as Error).message);
  beforeEach(async () => {
    // The spy is shared by all cases in this block; without clearing it, a case that expects
    // exactly one report would also see earlier ones.
    reports.mockClear();
    await sandbox.reset();
  });

  test('sends the photos that arrived, in their order, and keeps what a lost one was to replace', async () => {
    // Two failures suffice: the third photo already has a web address and is not uploaded.
    await sandbox.rule({ path: UPLOAD, status: 500, times: 2 });
    // The first photo has nothing on the web to fall back on and is dropped. The second keeps
    // WEB_PHOTO, and the third, with an empty uri, is sent with its originalUri.
    const outcome = await save([
      { id: 'lost', uri: PHOTO, originalUri: PHOTO },
      { id: 'replaced', uri: PHOTO, originalUri: WEB_PHOTO },
      { id: 'web', uri: '', originalUri: 'https://photos.test/2.jpg' },
    ]);
    // missing is 2 although two photos remain, because a photo that fell back on its former
    // version still counts as lost.
    expect(outcome).toMatchObject({ missing: 2, images: [{ id: 'replaced' }, { id: 'web' }] });
    const [update] = (await sandbox.requests()).filter(({ method }) => method === 'PATCH');
    expect(update!.body).toMatchObject({
      listing: { photos: [WEB_PHOTO, 'https://photos.test/2.jpg'] },
    });
    await waitFor(() =>
      expect(reported()).toContainEqual(expect.stringContaining('failed for image 2 of 3')),
    );
  });

  test('that is tried again sends only the photos that have not arrived', async () => {
    // Only the update fails, and only once, so the photo has arrived by the time the save is tried
    // again.
    await sandbox.rule({ method: 'PATCH', status: 500, times: 1 });
    const saveOpened = await openEditor();
    const images = [{ id: 'arrived', uri: PHOTO }];
    expect(await saveOpened(images)).toContain('500');
    expect(await saveOpened(images)).toMatchObject({ missing: 0 });
    // Counts the uploads of both saves together. A second one would mean that the id and address
    // noted at the first attempt were not recognised.
    const uploads = (await sandbox.requests()).filter(({ path }) => path.startsWith(UPLOAD));
    expect(uploads).toHaveLength(1);
  });

  test('keeps a photo that has arrived when a later one in its place does not', async () => {
    const saveOpened = await openEditor();
    await saveOpened([{ id: 'new', uri: PHOTO, originalUri: PHOTO }]);
    await sandbox.rule({ path: UPLOAD, status: 500 });
    // The added slash makes the address differ from the one that arrived, so an upload is tried
    // again under the same id. originalUri is still a device address, so the expected /uploads/
    // address can come only from the first save.
    const outcome = await saveOpened([{ id: 'new', uri: `${PHOTO}/`, originalUri: PHOTO }]);
    const uri = expect.stringContaining('/uploads/');
    expect(outcome).toMatchObject({ missing: 1, images: [{ uri }] });
  });

  test('shows on the card, though the fresh list cannot be had', async () => {
    const queryKey = ownListingKeys.list('sam.seller@test.example');
    // Without this, a failing fetch of the list could be repeated under the client's defaults.
    queryClient.setQueryDefaults(queryKey, { retry: false });
    // Two listings are put in the cache so that the case also shows that the other one, 2001, is
    // left as it was.
    queryClient.setQueryData(queryKey, { listings: [{ id: '1001' }, { id: '2001' }] });
    await save(LISTING.images);
    expect(queryClient.getQueryData(queryKey)).toEqual({
      listings: [{ id: '1001', listingCreationInProgress: true }, { id: '2001' }],
    });
  });

  test('that the backend refuses fails, and says why in the log', async () => {
    await sandbox.rule({ method: 'PATCH', status: 422, body: { message: 'No such hull' } });
    expect(await save(LISTING.images)).toContain('422');
    // toEqual with a single entry also asserts that the refusal is reported once. The pattern
    // wants the listing's id, the status and the server's own message in that order.
    await waitFor(() =>
      expect(reported()).toEqual([
        expect.stringMatching(
          /listingId=1001 .* responseStatus=422 \| responseData=.*No such hull/,
        ),
      ]),
    );
  });

  // Both are everyday conditions: a connection that drops and a seller without listings, for whom
  // the server answers 400.
  test('whose photo got no answer, or whose seller has no listings, makes no crash report', async () => {
    await store.dispatch(getUserSession());
    // Clears the calls recorded while signing in, so that the last check sees only what follows.
    testDoor.clear();
    await sandbox.rule({ path: UPLOAD, drop: true });
    expect(await save([{ id: 'lost', uri: PHOTO }])).toMatchObject({ missing: 1 });
    await sandbox.rule({ path: '/secured/fsbo/listings/user', status: 400, body: 'None' });
    // The 400 has to be read as an empty result, not thrown as an error.
    expect(await fetchListings()).toEqual({ listings: [], packages: {} });
    expect(testDoor.calls('firebase.recordError')).toEqual([]);
  });
});
