import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withMainActivity,
  withMainApplication,
} from 'expo/config-plugins';

import { insertCode } from './insertCode.ts';

const MODULE = 'io.branch.rnbranch.RNBranchModule';

/** Starts the link service with the app and tells it of the links that open the app. */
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
    mod.modResults.contents = insertCode(
      mod.modResults.contents,
      'link-attribution-session',
      /class MainActivity : /,
      `  /** It carries the code of a sign-in, which the link service must not see. */
  private fun isSignInReturn(intent: android.content.Intent) =
    intent.data?.host?.startsWith("oauth_") == true

  override fun onStart() {
    super.onStart()
    if (isSignInReturn(intent)) setIntent(android.content.Intent())
    ${MODULE}.initSession(intent.data, this)
  }

  override fun onNewIntent(intent: android.content.Intent) {
    super.onNewIntent(intent)
    if (!isSignInReturn(intent)) ${MODULE}.onNewIntent(intent)
  }`,
    );
    return mod;
  });
};
