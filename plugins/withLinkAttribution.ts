import {
  AndroidConfig,
  CodeGenerator,
  type ConfigPlugin,
  withAndroidManifest,
  withMainActivity,
  withMainApplication,
} from 'expo/config-plugins';

const MODULE = 'io.branch.rnbranch.RNBranchModule';

const insert = (source: string, tag: string, code: string, anchor: RegExp) =>
  CodeGenerator.mergeContents({
    tag: `link-attribution-${tag}`,
    src: source,
    newSrc: code,
    anchor,
    offset: 1,
    comment: '//',
  }).contents;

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
    mod.modResults.contents = insert(
      mod.modResults.contents,
      'start',
      `    ${MODULE}.getAutoInstance(this)`,
      /super\.onCreate\(\)/,
    );
    return mod;
  });
  return withMainActivity(config, (mod) => {
    mod.modResults.contents = insert(
      mod.modResults.contents,
      'session',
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
      /class MainActivity : /,
    );
    return mod;
  });
};
