import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

import { insertCode } from './insertCode.ts';

const START = `    val isFromRecentApps =
      intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromRecentApps) {
      setIntent(android.content.Intent(android.content.Intent.ACTION_MAIN))
    }`;

const ARRIVAL = `  /** It carries the code of a sign-in, which is of use to the running app alone. */
  private fun isSignInReturn(intent: android.content.Intent) =
    intent.data?.host?.startsWith("oauth_") == true

  override fun onNewIntent(intent: android.content.Intent) {
    super.onNewIntent(intent)
    if (isSignInReturn(intent)) return
    setIntent(intent)
  }`;

/**
 * Android starts an activity anew with what had started it before, also from the recent apps: the
 * user would come to the same page again, and its campaign would count twice. A link that brings
 * back an app which the system had ended arrives before the app listens: it is read as the start's.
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
