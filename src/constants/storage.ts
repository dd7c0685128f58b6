/** Prefix of the app's own keys in device storage. */
export const STORAGE_KEY_PREFIX = '40316e8b-a94b-414f-9db0-af1deb347985:';
