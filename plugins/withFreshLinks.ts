import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

import { insertCode } from './insertCode.ts';

const START = `    val isFromRecentApps =
      intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromRecentApps) {
      setIntent(android.content.Intent(android.content.Intent.ACTION_MAIN))
    }`;

const ARRIVAL = `  override fun onNewIntent(intent: android.content.Intent) {
    super.onNewIntent(intent)
    setIntent(intent)
  }`;

/**
 * Android recreates an activity with its original intent, also from the recent apps: the link would
 * open again and its campaign count twice, so that intent is cleared. A new link that revives a
 * killed app arrives before JavaScript listens, so it is stored as the launch intent.
 */
export const withFreshLinks: ConfigPlugin = (config) =>
  withMainActivity(config, (mod) => {
    const { contents } = mod.modResults;
    const started = insertCode(contents, 'fresh-links', /override fun onCreate\(saved/, START);
    mod.modResults.contents = insertCode(
      started,
      'arriving-links',
      /class MainActivity : /,
      ARRIVAL,
    );
    return mod;
  });
