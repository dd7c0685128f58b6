/** The addresses that may end a hosted page, for a link of the app. */
export const redirectsFor = (link: string): string[] => [link];
