import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/** A fresh install collects analytics only once the app has released the gate. */
export const withAnalyticsGate: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    const gate = {
      'android:name': 'firebase_analytics_collection_enabled',
      'android:value': 'false',
      // The analytics SDK brings a value of its own.
      'tools:replace': 'android:value',
    };
    application['meta-data'] = [...(application['meta-data'] ?? []), { $: gate }];
    return mod;
  });
