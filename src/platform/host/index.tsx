/** Draws what only the browser run has to draw itself; a device has its own dialogs. */
export const PlatformHost = (): React.ReactNode => null;
