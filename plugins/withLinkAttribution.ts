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
 * Starts the link service with the app and tells it of the links that open the app, but of no return
 * from a sign-in. It adds to what `withFreshLinks` does.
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
