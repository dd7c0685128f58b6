/** A browser cannot follow the app's links, so the hosted page ends on a page of this server. */
export const redirectsFor = (_link: string): string[] => [`${window.location.origin}/return.html`];
