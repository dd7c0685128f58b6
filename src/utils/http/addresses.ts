const REFUSED = ['', '.', '..'];

/** Encodes an id as one URL path segment, so that it cannot change the rest of the path. */
export const addressPiece = (id: string | number): string => {
  const text = String(id);
  if (REFUSED.includes(text)) throw new Error(`Not an id: "${text}"`);
  return encodeURIComponent(text);
};

/** Masks e-mail addresses in a URL before it is passed to other services. */
export const withoutEmail = (url = ''): string => url.replace(/[^/?=&]+(@|%40)[^/?=&]+/gi, '*');

/** Whether a route answers to an account only. */
export const isSecured = (url = ''): boolean => url.includes('/secured/');
