/*
 * Three edits prepare the generated Android project for the link SDK: the manifest gets the key,
 * the application's `onCreate` starts the SDK, and `MainActivity` gets the session and link
 * handling. The last insertion hangs on the `setIntent(intent)` line that `withFreshLinks` writes,
 * so that line must already be in the source when this one runs.
 */
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withMainActivity,
  withMainApplication,
} from 'expo/config-plugins';

import { insertCode } from './insertCode.ts';

/**
 * Written with its full package in the generated code, which therefore needs no import.
 */
const MODULE = 'io.branch.rnbranch.RNBranchModule';

/**
 * Starts the link service with the app and tells it once of each link that opens the app, but of no
 * return from a sign-in. It adds to what `withFreshLinks` does.
 */
export const withLinkAttribution: ConfigPlugin<{ key: string }> = (config, { key }) => {
  config = withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      application,
      'io.branch.sdk.BranchKey',
      key,
    );
    return mod;
  });
  config = withMainApplication(config, (mod) => {
    mod.modResults.contents = insertCode(
      mod.modResults.contents,
      'link-attribution-start',
      /super\.onCreate\(\)/,
      `    ${MODULE}.getAutoInstance(this)`,
    );
    return mod;
  });
  return withMainActivity(config, (mod) => {
    // A link with a host such as `oauth_x` is marked before `initSession`, which then gets null
    // instead of its address.
    const session = insertCode(
      mod.modResults.contents,
      'link-attribution-session',
      /class MainActivity : /,
      `  /** Such a link carries a code for the app alone. The SDK ignores a link marked as used. */
  private fun isSignInReturn(intent: android.content.Intent) =
    intent.data?.host?.startsWith("oauth_") == true

  override fun onStart() {
    super.onStart()
    if (isSignInReturn(intent)) intent.putExtra("branch_used", true)
    ${MODULE}.initSession(if (isSignInReturn(intent)) null else intent.data, this)
  }

  // The SDK reads the link whenever the activity resumes, and marks only http(s) links as used.
  override fun onPause() {
    super.onPause()
    intent.putExtra("branch_used", true)
  }`,
    );
    // Four spaces and this argument match the line in `onNewIntent`, not the deeper one in
    // `onCreate`.
    mod.modResults.contents = insertCode(
      session,
      'link-attribution-links',
      /^ {4}setIntent\(intent\)/,
      `    if (isSignInReturn(intent)) intent.putExtra("branch_used", true)
    else ${MODULE}.onNewIntent(intent)`,
    );
    return mod;
  });
};
