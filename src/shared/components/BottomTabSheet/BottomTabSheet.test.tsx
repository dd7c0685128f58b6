/*
 * Renders the sheet with an overlay inside and checks its header, footer and ways of closing.
 * `show` mounts both, presents the sheet through its ref and hands back the close callback. The
 * native sheet is replaced by a plain view, so the tests themselves fire the events that the
 * platform would report, such as `didPresent` and `didDismiss`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';

import { BottomTabOverlay } from '@/shared/components/BottomTabOverlay';

import { BottomTabSheet, type BottomTabSheetRef } from './BottomTabSheet';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
const mockSheet = { present: jest.fn(async () => {}), dismiss: jest.fn(async () => {}) };

// The platform's sheet draws natively: here it shows its content and reports what it is told.
jest.mock('@lodev09/react-native-true-sheet', () => {
  // For the same reason the modules are required inside the factory instead of taken from the
  // imports.
  const { useImperativeHandle } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  return {
    TrueSheet: ({ ref, ...sheet }: Record<string, unknown>) => {
      // The methods resolve but report nothing back: presenting or dismissing fires no event by
      // itself.
      useImperativeHandle(ref, () => mockSheet);
      // The remaining props land on the view, where tests can read `dismissible` and find the
      // event handlers.
      return <View testID="platform_sheet" {...sheet} />;
    },
  };
});

const show = async (overlay: Partial<React.ComponentProps<typeof BottomTabOverlay>> = {}) => {
  const ref = createRef<BottomTabSheetRef>();
  const onClose = jest.fn();
  await render(
    <BottomTabSheet ref={ref} title="Options" onBottomSheetClose={onClose}>
      <BottomTabOverlay {...overlay}>
        <Text>Content</Text>
      </BottomTabOverlay>
    </BottomTabSheet>,
  );
  await act(() => ref.current?.present());
  return { onClose };
};

test('the content sets the header and the footer of its sheet', async () => {
  const onReset = jest.fn();
  const onApply = jest.fn();
  const { onClose } = await show({
    headerTitle: 'Length',
    headerTitleButton: 'Reset',
    onPressHeaderAction: onReset,
    onPressApply: onApply,
    count: 12_400,
  });

  expect(screen.getByText('Length')).toBeOnTheScreen();
  expect(screen.queryByText('Cancel')).toBeNull();
  await fireEvent.press(screen.getByText('Reset'));
  // The count is shortened for the button: 12,400 reads as 12K.
  await fireEvent.press(screen.getByText('View 12K boats'));
  expect(onReset).toHaveBeenCalledTimes(1);
  expect(onApply).toHaveBeenCalledTimes(1);
  // Neither button closes the sheet by itself; that is left to the handlers.
  expect(onClose).not.toHaveBeenCalled();
});

test('without a result there is nothing to view, but a named action stays possible', async () => {
  const onPressApply = jest.fn();
  await show({ onPressApply, count: 0 });
  // The overlay gives no title here, so the sheet's own one shows.
  expect(screen.getByText('Options')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('View 0 boats'));
  expect(onPressApply).not.toHaveBeenCalled();

  await screen.unmount();
  // The count is still 0; the given title alone makes the button work.
  await show({ onPressApply, count: 0, applyButtonTitle: 'Apply' });
  await fireEvent.press(screen.getByText('Apply'));
  expect(onPressApply).toHaveBeenCalledTimes(1);
});

test('closes once, however it was closed', async () => {
  const { onClose } = await show();
  await fireEvent.press(screen.getByTestId('bottom_sheet_close_button'));
  await fireEvent.press(screen.getByTestId('bottom_sheet_close_button'));
  // Two presses and the platform's own report make three signs of closing, but only one call may
  // come of them.
  await fireEvent(screen.getByTestId('platform_sheet'), 'didDismiss');
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a tap beside the sheet closes it only when it has come to rest', async () => {
  await show();
  // Read anew on each call, because the prop changes when the sheet renders again.
  const isDismissible = () => screen.getByTestId('platform_sheet').props.dismissible;
  expect(isDismissible()).toBe(false);
  await fireEvent(screen.getByTestId('platform_sheet'), 'didPresent');
  expect(isDismissible()).toBe(true);
});

// With no sheet around it, the overlay has nowhere to put a header or footer and must leave them
// out rather than fail.
test('sheet content shown outside a sheet draws only itself', async () => {
  await render(
    <BottomTabOverlay headerTitle="Length" count={3}>
      <Text>Content</Text>
    </BottomTabOverlay>,
  );
  expect(screen.getByText('Content')).toBeOnTheScreen();
  expect(screen.queryByText('Length')).toBeNull();
  expect(screen.queryByText('View 3 boats')).toBeNull();
});
