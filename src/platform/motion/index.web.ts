/**
 * Without a native driver in the browser, animations run in JavaScript.
 */
export const hasNativeDriver = false;
