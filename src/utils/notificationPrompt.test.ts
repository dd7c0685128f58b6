/*
 * Checks when the notification prompt may appear and which answers end it for good. Tests drive
 * the real module against the key-value store, with a denied permission and a clock that moves
 * when told to. The record therefore builds up within a test and is removed before the next one.
 */
import { keyValueStore } from '@/platform/keyValueStore';
import { testDoor } from '@/platform/testDoor';

import {
  handleAccidentalDismiss,
  handleGoToSettings,
  handleNoThanks,
  maybeShowNotificationPrompt,
} from './notificationPrompt';

const KEY = 'notificationPromptState';
const DAY = 86_400_000;

const showModal = jest.fn();
/**
 * A cool-down of "0" selects the built-in 30 days, which the tests below rely on.
 */
const isDue = (cooldown = '0') =>
  maybeShowNotificationPrompt({ getParameter: () => cooldown, showModal });
/**
 * Moves the date without running timers, so a scheduled modal does not fire here.
 */
const pass = (time: number) => jest.setSystemTime(Date.now() + time);
const accident = () => handleAccidentalDismiss('boat_save');

beforeEach(async () => {
  jest.useFakeTimers({ now: Date.parse('2026-05-01') });
  testDoor.reset();
  testDoor.set('permissions.notifications', 'denied');
  showModal.mockClear();
  await keyValueStore.removeItem(KEY);
});

test('whoever has notifications on is not asked', async () => {
  testDoor.set('permissions.notifications', 'granted');
  expect(await isDue()).toBe(false);
  expect(await keyValueStore.getItem(KEY)).toBeNull();
});

test('the first prompt appears a moment later, also when the record is broken', async () => {
  // This text is not JSON, so loading falls back to the state of a device never prompted.
  await keyValueStore.setItem(KEY, 'no record');
  expect(await isDue()).toBe(true);
  // One millisecond short of the 1500 ms delay, to pin the exact moment.
  jest.advanceTimersByTime(1499);
  expect(showModal).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(showModal).toHaveBeenCalledTimes(1);
});

test.each([
  ['0', 30],
  ['', 30],
  ['soon', 30],
  ['1.5', 1.5],
])('a cool-down of "%s" lasts %d days', async (cooldown, days) => {
  await isDue(cooldown);
  await handleNoThanks();
  // The refusal restarts the cool-down, so this stands one millisecond before its end; 1.5 days
  // are 129,600,000 ms.
  pass(days * DAY - 1);
  expect(await isDue(cooldown)).toBe(false);
  pass(1);
  expect(await isDue(cooldown)).toBe(true);
});

test.each([
  ['three refusals', [handleNoThanks, handleNoThanks, handleNoThanks]],
  ['two accidents', [accident, accident]],
  ['a way to the settings', [handleGoToSettings]],
])('%s are the last answer', async (_name, answers) => {
  for (const answer of answers) {
    expect(await isDue()).toBe(true);
    await answer();
    // Thirty days pass after the last answer too, so the final `false` comes from the prompt being
    // used up and not from the cool-down.
    pass(30 * DAY);
  }
  expect(await isDue()).toBe(false);
});

test('a first accident is no answer: the next occasion asks again, a refusal then counts', async () => {
  await isDue();
  await accident();
  // No time has passed since the accident: the cool-down is skipped while there is no refusal.
  expect(await isDue()).toBe(true);
  await handleNoThanks();
  expect(await isDue()).toBe(false);
});
