import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/** A fresh install collects analytics only once the app has released the gate. */
export const withAnalyticsGate: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults),
      'firebase_analytics_collection_enabled',
      'false',
    );
    return mod;
  });
