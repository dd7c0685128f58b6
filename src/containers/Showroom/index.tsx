import type { ComponentType } from 'react';

/** Only the browser run has the gallery. */
export const withGallery = (app: ComponentType): ComponentType => app;
