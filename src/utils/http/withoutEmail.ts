/** An address as other services may see it: some paths name a person. */
export const withoutEmail = (url = ''): string => url.replace(/[^/?=&]+(@|%40)[^/?=&]+/gi, '*');
