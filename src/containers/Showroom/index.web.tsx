import 'expo';

import { lazy, Suspense, type ComponentType } from 'react';

const Gallery = lazy(() => import('./Showroom'));

/** The address "/?gallery" shows the UI kit, "/?gallery=Buttons" one section of it. */
export const withGallery = (app: ComponentType): ComponentType => {
  const section = new URLSearchParams(window.location.search).get('gallery');
  if (section === null) return app;

  return function GalleryPage() {
    return (
      <Suspense>
        <Gallery section={section} />
      </Suspense>
    );
  };
};
