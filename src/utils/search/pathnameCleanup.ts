/** The path of a web address; some of the site's addresses put "/a/" before it. */
export const pathnameCleanup = ({ pathname }: { pathname?: string }): string =>
  (pathname ?? '').replace(/^\/a\//, '/');
