const REFUSED = ['', '.', '..'];

/** An id as one piece of an address: it can neither end its piece nor climb out of it. */
export const addressPiece = (id: string | number): string => {
  const text = String(id);
  if (REFUSED.includes(text)) throw new Error(`Not an id: "${text}"`);
  return encodeURIComponent(text);
};

/** An address as other services may see it: some paths name a person. */
export const withoutEmail = (url = ''): string => url.replace(/[^/?=&]+(@|%40)[^/?=&]+/gi, '*');

/** Whether a route answers to an account only. */
export const isSecured = (url = ''): boolean => url.includes('/secured/');
