/*
 * Keeps the onboarding answers as one JSON text in the key-value store of the device. A failed
 * read, write or parse is reported instead of thrown, and reading then gives null, just as if
 * nothing had been stored.
 */
import { crashReports } from '@/platform/crashReports';
import { keyValueStore } from '@/platform/keyValueStore';
import type { OnboardingAnswers } from '@/store/slices/app';

/** Signing out leaves it in place: nobody is asked twice on one device. */
const STORAGE_KEY = '@onboarding_state';

const report = (error: unknown, context: string) => {
  // A report that fails itself is dropped, so it causes no unhandled rejection.
  crashReports.recordError(error, context).catch(() => {});
};

export const getOnboardingStorage = async (): Promise<OnboardingAnswers | null> => {
  try {
    const text = await keyValueStore.getItem(STORAGE_KEY);
    return text ? JSON.parse(text) : null;
  } catch (error) {
    report(error, 'Error getting onboarding from local storage');
    return null;
  }
};

export const setOnboardingStorage = async (answers: OnboardingAnswers): Promise<void> => {
  try {
    await keyValueStore.setItem(STORAGE_KEY, JSON.stringify(answers));
  } catch (error) {
    report(error, 'Error setting onboarding to local storage');
  }
};
