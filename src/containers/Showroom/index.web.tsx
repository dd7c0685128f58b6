import 'expo';

import { lazy, Suspense, type ComponentType } from 'react';

const Showroom = lazy(() => import('./Showroom'));

/** The address "/?showroom" shows the UI kit, "/?showroom=Buttons" one section of it. */
export const withShowroom = (app: ComponentType): ComponentType => {
  const section = new URLSearchParams(window.location.search).get('showroom');
  if (section === null) return app;

  return function ShowroomPage() {
    return (
      <Suspense>
        <Showroom section={section} />
      </Suspense>
    );
  };
};
