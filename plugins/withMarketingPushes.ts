/*
 * Edits the Android manifest so that Expo's messaging service drops out of the build, and names
 * the icon and channel for the marketing service's notifications.
 */
import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const OTHER_RECEIVER = 'expo.modules.notifications.service.ExpoFirebaseMessagingService';

/** Pushes come from the marketing service alone: Android hands them to one receiver only. */
export const withMarketingPushes: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    // An instruction to the manifest merger, which removes the service of this name that a
    // library's manifest declares.
    const removed = { 'android:name': OTHER_RECEIVER, 'tools:node': 'remove' };
    application.service = [...(application.service ?? []), { $: removed }];
    // `resource` writes `android:resource`, as a drawable needs, instead of `android:value`.
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      application,
      'iterable_notification_icon',
      '@drawable/notification_icon',
      'resource',
    );
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      application,
      'iterable_notification_channel_name',
      'Boats and messages',
    );
    return mod;
  });
