import { Fragment, useSyncExternalStore } from 'react';

import { getOverlays, watchOverlays } from './overlays';

/** Draws the dialogs and sheets that a device brings along and a browser lacks. */
export const PlatformHost = (): React.ReactNode =>
  useSyncExternalStore(watchOverlays, getOverlays, getOverlays).map(({ id, draw }) => (
    <Fragment key={id}>{draw()}</Fragment>
  ));
