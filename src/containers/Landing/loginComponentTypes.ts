/** Where the ways to sign in are shown: in a window of their own, or at the screen's lower edge. */
export const LOGIN_COMPONENT_TYPES = { MODAL: 'modal', BOTTOM: 'bottom' } as const;

export type LoginComponentType = (typeof LOGIN_COMPONENT_TYPES)[keyof typeof LOGIN_COMPONENT_TYPES];
