/*
 * Runs the engines section inside a real form and checks what each action leaves in the form's
 * `engines` value. Each test seeds the form through `edit`, finds inputs and links by
 * accessibility labels that carry the engine's number, and reads the value back with the function
 * `edit` returns.
 */
import { fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { FormProvider, useForm } from 'react-hook-form';

import { DeviceContext, type SellerDevice } from '../device';
import { EnginesSection } from './EnginesSection';
import type { EditListingEngine, EditListingFormValues } from './schema';

const DEVICE = { dismissKeyboard: () => {} } as SellerDevice;

const edit = async (engines: EditListingEngine[]) => {
  const { result } = await renderHook(() =>
    useForm<EditListingFormValues>({ defaultValues: { engines } }),
  );
  const form = result.current;
  await render(
    <DeviceContext value={DEVICE}>
      <FormProvider {...form}>
        <EnginesSection />
      </FormProvider>
    </DeviceContext>,
  );
  // A getter rather than a value, so each call reads the form as it is after the latest event.
  return () => form.getValues('engines');
};

// The empty engine on screen is not in the form until something is typed: the value stays `[]`
// after rendering.
test('a listing without engines has one to fill in, which counts once it is', async () => {
  const engines = await edit([]);
  expect(screen.queryByText('Remove')).toBeNull();
  expect(engines()).toEqual([]);
  await fireEvent.changeText(screen.getByLabelText('Engine Make, Engine 1'), 'Example');
  expect(engines()).toEqual([{ engineMake: 'Example' }]);
});

// With engine 1 gone, B becomes number 1 and, being alone, loses its Remove link.
test('engines are added and removed; the unit of their power stays', async () => {
  const engines = await edit([{ engineMake: 'A' }, { engineMake: 'B', powerUnit: 'kW' }]);
  await fireEvent.press(screen.getByLabelText('Remove Engine 1'));
  expect(screen.queryByText('Remove')).toBeNull();
  await fireEvent.changeText(screen.getByLabelText('Total Horsepower, Engine 1'), '90');
  await fireEvent.press(screen.getByText('Add Engine'));
  expect(engines()).toEqual([{ engineMake: 'B', powerUnit: 'kW', totalHorsepower: 90 }, {}]);
});

// At the second press, B already stands in row 1 under the same label, yet it must survive.
test('a double press removes one engine', async () => {
  const engines = await edit([{ engineMake: 'A' }, { engineMake: 'B' }, { engineMake: 'C' }]);
  await fireEvent.press(screen.getByLabelText('Remove Engine 1'));
  await fireEvent.press(screen.getByLabelText('Remove Engine 1'));
  expect(engines()).toEqual([{ engineMake: 'B' }, { engineMake: 'C' }]);
});
