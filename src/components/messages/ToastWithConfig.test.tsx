/*
 * Checks the toast host with fake timers: the order and duration of notices, a repeated notice,
 * and the handover between two hosts. The tests go through the real `showToast` and queue, so a
 * notice left over from one test could show up in the next.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { showToast } from '@/lib/toast';

import { ToastWithConfig } from './ToastWithConfig';

const show = (text1: string) => act(() => showToast({ type: 'GENERIC_ERROR', text1 }));
/**
 * Runs inside `act`, so that the renders caused by expired timers are done before the next check.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('notices follow each other and each stays long enough to be read', async () => {
  await render(<ToastWithConfig />);
  // Even an empty container would load the animation library at app start.
  expect(screen.toJSON()).toBeNull();
  await show('First');
  await show('Second');
  // A notice this short stays for the minimum of 4000 ms: it is still there at 3900 and gone at
  // 4100.
  await wait(3900);
  expect(screen.getByText('First')).toBeOnTheScreen();
  expect(screen.queryByText('Second')).toBeNull();
  await wait(200);
  expect(screen.queryByText('First')).toBeNull();
  expect(screen.getByText('Second')).toBeOnTheScreen();
  // A press removes the notice without waiting for its time to pass.
  await fireEvent.press(screen.getByText('Second'));
  expect(screen.queryByTestId('error_toast')).toBeNull();
});

test('a notice said again starts anew instead of waiting behind itself', async () => {
  await render(<ToastWithConfig />);
  await show('No connection');
  await wait(3000);
  await show('No connection');
  // 6000 ms after the first call but only 3000 after the second, so the notice is still there only
  // if its time began again.
  await wait(3000);
  expect(screen.getByText('No connection')).toBeOnTheScreen();
  await wait(1100);
  expect(screen.queryByText('No connection')).toBeNull();
});

test('the host of the modal on top shows the notice, and hands it back when it closes', async () => {
  const Screen = ({ hasModal }: { hasModal: boolean }) => (
    <>
      <ToastWithConfig />
      {hasModal && <ToastWithConfig key="modal" />}
    </>
  );
  const { rerender } = await render(<Screen hasModal />);
  await show('Saved');
  // Both hosts are mounted, but only the one mounted last may draw the notice.
  expect(screen.getAllByText('Saved')).toHaveLength(1);
  await rerender(<Screen hasModal={false} />);
  expect(screen.getByText('Saved')).toBeOnTheScreen();
});
