/*
 * Tests how the edit screen combines newer listing details with the user's changes: a changed
 * field keeps its value while the others follow the details. open draws the screen, and the
 * receive function it returns redraws it with newer details. The tests work through visible texts
 * and labels, then look at the saved values, the fields shown or the reports of unsaved changes.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { configureReanimatedLogger, ReanimatedLogLevel } from 'react-native-reanimated';

import type { SellerDevice } from '../device';
import { EditListingScreenBase } from './EditListingScreenBase';
import type { EditListingFormValues } from './schema';

// There is no native list here whose offset could be followed.
configureReanimatedLogger({ level: ReanimatedLogLevel.error });

type Props = ComponentProps<typeof EditListingScreenBase>;
type Values = Partial<EditListingFormValues>;

/**
 * Stands in for the two device members these tests need; the cast hides that the photo and alert
 * functions are absent.
 */
const DEVICE = { dismissKeyboard: () => {}, AboveKeyboard: View } as unknown as SellerDevice;
const DETAILS = {
  price: 125_000,
  length: 32,
  hullMaterial: 'steel',
  country: 'US',
  city: 'Miami',
  state: 'FL',
  zip: '33101',
  description: '<p>Clean boat.</p>',
  images: [{ id: '1', uri: 'https://photos.test/1.jpg' }],
  boatName: 'Calm',
  engines: [{ engineMake: 'A', engineHours: 100 }],
} as EditListingFormValues;

const open = async (edits?: Values) => {
  const onSave = jest.fn<ReturnType<Props['onSave']>, Parameters<Props['onSave']>>();
  const onDirtyChange = jest.fn();
  // Values are laid over DETAILS, not over those of the previous call, so whatever a call leaves
  // out returns to its original value.
  const draw = (values: Values) => (
    <EditListingScreenBase
      values={{ ...DETAILS, ...values }}
      edits={edits}
      onSave={onSave}
      onCancel={() => {}}
      onLeave={() => {}}
      onDirtyChange={onDirtyChange}
      device={DEVICE}
    />
  );
  const { rerender } = await render(draw({}));
  // Redrawing keeps the screen mounted, so what was typed survives, as it must for these tests.
  return { onSave, onDirtyChange, receive: (newer: Values) => rerender(draw(newer)) };
};

const press = (text: string) => fireEvent.press(screen.getByText(text));
const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);

/**
 * Differs from DETAILS in the hours and in the number of engines, so a merge engine by engine
 * would show up in the saved list.
 */
const NEWER_ENGINES = [{ engineMake: 'A', engineHours: 140 }, { engineMake: 'B' }];

// A row holds the edits restored at the start, the user's change, the newer details and the values
// the save must contain. The engines count as one field: changing one make keeps the whole list.
test.each<[string, Values | undefined, () => Promise<unknown>, Values, Values]>([
  [
    'a typed price',
    undefined,
    () => type('Price', '119000'),
    { price: 99_000, length: 40, images: [{ id: '2', uri: 'https://photos.test/2.jpg' }] },
    { price: 119_000, length: 40, images: [{ id: '2', uri: 'https://photos.test/2.jpg' }] },
  ],
  [
    'changed engines',
    undefined,
    async () => {
      await press('Engines');
      await type('Engine Make, Engine 1', 'C');
      await press('Engines');
    },
    { price: 99_000, engines: NEWER_ENGINES },
    { price: 99_000, engines: [{ engineMake: 'C', engineHours: 100 }] },
  ],
  [
    'restored engines',
    { engines: [{ engineMake: 'C', engineHours: 100 }] },
    async () => {},
    { price: 99_000, engines: NEWER_ENGINES },
    { price: 99_000, engines: [{ engineMake: 'C', engineHours: 100 }] },
  ],
])('%s will stay when newer details fill the rest', async (_case, edits, change, newer, sent) => {
  const { onSave, receive } = await open(edits);
  // The change has to come before the newer details; an untouched field would simply take them
  // over.
  await change();
  await receive(newer);
  await press('Save');
  expect(onSave).toHaveBeenCalledWith(expect.objectContaining(sent));
});

// The redraw with length 40 still has the old price of 125,000, so the typed one stays. Once
// 119,000 arrives, the field counts as unchanged and 117,000 may replace it. The calls show one
// switch to changed and one back.
test('a typed price that has arrived after all gives way to a newer one', async () => {
  const { onDirtyChange, receive } = await open();
  await type('Price', '119000');
  await fireEvent(screen.getByLabelText('Price'), 'blur');
  await receive({ length: 40 });
  await receive({ price: 119_000 });
  await receive({ price: 117_000 });
  expect(screen.getByLabelText('Price')).toHaveProp('value', '117,000');
  expect(onDirtyChange.mock.calls).toEqual([[false], [true], [false]]);
});

test('what was emptied on the web site is empty here, too', async () => {
  const { onSave, receive } = await open();
  await press('Details');
  expect(screen.getByLabelText('Boat Name')).toHaveProp('value', 'Calm');
  // The key is given as undefined on purpose: it overrides the name in DETAILS, whereas leaving it
  // out would bring "Calm" back.
  await receive({ boatName: undefined });
  expect(screen.getByLabelText('Boat Name')).toHaveProp('value', '');
  await press('Save');
  expect(onSave.mock.lastCall?.[0].boatName).toBeUndefined();
});

test('details that arrive during a save come if it fails, until one has succeeded', async () => {
  const { onSave, receive } = await open();
  const price = () => screen.getByLabelText('Price').props.value;
  // Holds a save open while newer details arrive, then ends it. Returns the price shown during the
  // save and the one after it; a save that resolves to undefined counts as failed.
  const saveWhile = async (newer: number, succeeds: boolean) => {
    // Replaced once onSave runs, so Save must be pressed before end is called.
    let end = () => {};
    onSave.mockImplementationOnce(
      ({ images }) =>
        new Promise((resolve) => {
          end = () => resolve(succeeds ? { images, missing: 0 } : undefined);
        }),
    );
    await press('Save');
    await receive({ price: newer });
    const meanwhile = price();
    // act lets the updates that follow the finished save take effect before the price is read
    // again.
    await act(async () => end());
    return [meanwhile, price()];
  };
  // A failed save lets the waiting 99,000 in. A successful one drops 98,000, and from then on even
  // a failed save leaves 97,000 out.
  expect(await saveWhile(99_000, false)).toEqual(['125,000', '99,000']);
  expect(await saveWhile(98_000, true)).toEqual(['99,000', '99,000']);
  expect(await saveWhile(97_000, false)).toEqual(['99,000', '99,000']);
});
