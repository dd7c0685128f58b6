/*
 * Passes log lines and errors to Crashlytics; errors go through the `isFault` filter first and are
 * then sent as a `plainError` copy.
 */
import * as firebase from '@react-native-firebase/crashlytics';

import { isFault } from './isFault';
import { plainError } from './plainError';
import type { CrashReports } from './types';

const service = firebase.getCrashlytics();

export const crashReports: CrashReports = {
  log: async (text) => firebase.log(service, text),
  recordError: async (error, context) => {
    if (isFault(error)) firebase.recordError(service, plainError(error), context);
  },
};
