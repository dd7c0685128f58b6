/*
 * Runs a sheet and its content together and checks what the user meets: the header and footer set
 * by the content, when the apply button works, and how often closing is reported. The helper
 * renders the sheet, opens it through its ref and returns the close mock with a function to open
 * it again.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';

import { BottomTabOverlay } from './BottomTabOverlay';

import { BottomTabSheet } from './BottomTabSheet';
import type { BottomTabSheetRef } from './bottomTabSheetTypes';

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
  // Awaiting act lets the content's effects fill the header and footer before the first query.
  const open = () => act(async () => ref.current?.present());
  await open();
  return { onClose, open };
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
  // No cancel handler was given, so that button must be missing.
  expect(screen.queryByText('Cancel')).toBeNull();
  await fireEvent.press(screen.getByText('Reset'));
  await fireEvent.press(screen.getByText('View 12K boats'));
  expect(onReset).toHaveBeenCalledTimes(1);
  expect(onApply).toHaveBeenCalledTimes(1);
  // A header action takes the place of closing, so pressing Reset must leave the sheet open.
  expect(onClose).not.toHaveBeenCalled();
});

test('without a result there is nothing to view, but a named action stays possible', async () => {
  const onPressApply = jest.fn();
  await show({ onPressApply, count: 0 });
  // The content sets no title here, so the sheet's own one shows.
  expect(screen.getByText('Options')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('View 0 boats'));
  expect(onPressApply).not.toHaveBeenCalled();

  await screen.unmount();
  await show({ onPressApply, count: 0, applyButtonTitle: 'Apply' });
  await fireEvent.press(screen.getByText('Apply'));
  // Both sheets share this mock, so one call in all also confirms that the disabled button passed
  // nothing on.
  expect(onPressApply).toHaveBeenCalledTimes(1);
});

test('closes once, by its cross or by a press beside it', async () => {
  const { onClose, open } = await show();
  await fireEvent.press(screen.getByTestId('bottom_sheet_close_button'));
  expect(screen.queryByText('Content')).toBeNull();
  // The cross reports the closing at once and the platform's sheet reports it again when gone; the
  // second report must be dropped.
  expect(onClose).toHaveBeenCalledTimes(1);

  await open();
  await fireEvent.press(screen.getByTestId('sheet_backdrop'));
  expect(screen.queryByText('Content')).toBeNull();
  // The mock is not reset, so two means one more call for the second opening.
  expect(onClose).toHaveBeenCalledTimes(2);
});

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
