import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

import { insertCode } from './insertCode.ts';

/**
 * Android starts an activity anew with what had started it before, also from the recent apps: the
 * user would come to the same page again, and its campaign would count twice.
 */
export const withFreshLinks: ConfigPlugin = (config) =>
  withMainActivity(config, (mod) => {
    mod.modResults.contents = insertCode(
      mod.modResults.contents,
      'fresh-links',
      /override fun onCreate\(savedInstanceState/,
      `    val isFromRecentApps =
      intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromRecentApps) setIntent(android.content.Intent())`,
    );
    return mod;
  });
