/*
 * Shares through the app's own `ShareSheet`, opened as an overlay, and turns the way it ended into
 * a result. A test value for 'share' is answered instead, without opening the sheet.
 */
import { recorded, testValue } from '@/platform/standIn';

import { openOverlay } from '../host/overlays';
import { ShareSheet } from './ShareSheet';
import type { Share, ShareResult } from './types';

/**
 * Stays pending until the sheet calls `onEnd`. A `url` that the message already contains is not
 * added a second time.
 */
const drawn: Share = ({ message, url, title }) =>
  new Promise((resolve) => {
    openOverlay((close) => (
      <ShareSheet
        title={title}
        text={url && !message.includes(url) ? `${message} ${url}` : message}
        onEnd={(target) => {
          close();
          resolve(
            target
              ? { action: 'sharedAction', activityType: target }
              : { action: 'dismissedAction' },
          );
        }}
      />
    ));
  });

export const { share } = recorded('device', {
  share: (async (content) =>
    testValue<ShareResult | null>('share', null) ?? drawn(content)) as Share,
});
