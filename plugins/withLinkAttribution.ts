import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withMainActivity,
  withMainApplication,
} from 'expo/config-plugins';

import { insertCode } from './insertCode.ts';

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
    const session = insertCode(
      mod.modResults.contents,
      'link-attribution-session',
      /class MainActivity : /,
      `  override fun onStart() {
    super.onStart()
    if (isSignInReturn(intent)) setIntent(android.content.Intent())
    ${MODULE}.initSession(intent.data, this)
  }

  // The SDK reads the link whenever the activity resumes, and marks only http(s) links as used.
  override fun onPause() {
    super.onPause()
    intent.putExtra("branch_used", true)
  }`,
    );
    mod.modResults.contents = insertCode(
      session,
      'link-attribution-links',
      /^ {4}setIntent\(intent\)/,
      `    ${MODULE}.onNewIntent(intent)`,
    );
    return mod;
  });
};
