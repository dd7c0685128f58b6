/**
 * Draws the UUID from the browser's Web Crypto, which offers this only in secure contexts such as
 * https or localhost.
 */
export const randomUUID = (): string => globalThis.crypto.randomUUID();
