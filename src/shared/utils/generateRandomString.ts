/** Up to eight characters for the keys of list entries; no secret. */
export const generateRandomString = (): string => Math.random().toString(36).slice(2, 10);
