import type { ComponentType } from 'react';

/** Only the browser run has the showroom. */
export const withShowroom = (app: ComponentType): ComponentType => app;
