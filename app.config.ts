/*
 * Builds the Expo configuration while it is imported, from environment variables laid over
 * defaults that point to the sandbox. A build that mixes real and sandbox addresses stops with an
 * error before any configuration exists. Otherwise the settings decide which link hosts, plugins
 * and wrappers are added to one base object, which is then passed through the wrappers in turn.
 * The deployment settings are embedded in the app as `extra`; the build settings are kept in a
 * table of their own, so that they stay out of it.
 */
import type { ExpoConfig } from 'expo/config';

import { withAnalyticsGate } from './plugins/withAnalyticsGate.ts';
import { withAppColours } from './plugins/withAppColours.ts';
import { withFreshLinks } from './plugins/withFreshLinks.ts';
import { withLinkAttribution } from './plugins/withLinkAttribution.ts';
import { withMainComponentName } from './plugins/withMainComponentName.ts';
import { withMarketingPushes } from './plugins/withMarketingPushes.ts';
import { withReleaseKey } from './plugins/withReleaseKey.ts';
import { withoutModule } from './plugins/withoutModule.ts';

/**
 * The deployment settings of a build: each can be set in the environment or in `.env`
 * (`.env.example` says what they mean). `{sandbox}` stands for the sandbox's address,
 * which is known only when the app runs.
 */
const SETTINGS = {
  APP_PACKAGE: 'com.quaymart.app',
  BUILD_TYPE: 'production',
  SANDBOX_URL: '',
  LISTING_API_BASE_URL: '{sandbox}',
  LISTING_API_KEY: '0123456789abcdef0123456789abcdef',
  TPP_API_BASE_URL: '{sandbox}',
  WEB_SITE_BASE_URL: '{sandbox}',
  FINANCING_API_BASE_URL: '{sandbox}/financing',
  SIGN_IN_REGION: 'us-east-1',
  SIGN_IN_USER_POOL_ID: 'us-east-1_SANDBOXAB',
  SIGN_IN_CLIENT_ID: 'sandboxclient0123456789abc',
  SIGN_IN_USER_POOL_ENDPOINT: '{sandbox}/cognito/',
  SIGN_IN_HOSTED_DOMAIN: '{sandbox}',
  MARKETING_LINK_HOST: 'links.quaymart.example',
  SHORT_LINK_HOST_SUFFIXES: 'go.quaymart.example,test-go.quaymart.example',
  FSBO_WEB_URL:
    '{sandbox}/sell/?mobileApp=true&utm_source=QMMA&utm_medium=banner&utm_campaign=mobile',
  TERMS_URL: '{sandbox}/terms/',
  PRIVACY_URL: '{sandbox}/privacy/',
  LOCATION_HELP_URL: '{sandbox}/help/location/',
  STORE_PAGE_URL: '{sandbox}/store/apps/details',
  LOGO_PICTURE_URL: '{sandbox}/img/logo.png',
  FALLBACK_URL: '{sandbox}',
  APP_STORE_ID: '0000000000',
  QA_DOMAIN: 'qa.quaymart.example',
  EMAIL_PLACEHOLDER: '@device.quaymart.example',
  SUPPORT_EMAIL: 'support@quaymart.example',
  SUPPORT_PHONE: '+1 555 0100',
  ACCESS_CLIENT_ID: '',
  ACCESS_CLIENT_SECRET: '',
  FIREBASE_SERVICES_FILE: '',
  ITERABLE_API_KEY: '',
  BRANCH_KEY: '',
  FACEBOOK_APP_ID: '',
  FACEBOOK_CLIENT_TOKEN: '',
  CONSENT_API_KEY: '',
  CONSENT_NOTICE_ID: '',
};

/**
 * Derived from the table, so a new entry there widens this type by itself. The build settings are
 * not part of it, because they never reach `extra`.
 */
export type SettingName = keyof typeof SETTINGS;

/** Settings used only while building; they are not embedded in the app. */
const BUILD_SETTINGS = {
  VERSION_CODE: '1',
  SIGNING_STORE_FILE: '',
  SIGNING_KEY_ALIAS: '',
  SIGNING_PASSWORD: '',
};

/**
 * Uses `||` and not `??`, so a variable that is set but empty counts as unset and gets the
 * default. Only names in the given table are looked up. The keys come out as they went in, which
 * is what makes the cast to `Table` hold.
 */
const readSettings = <Table extends Record<string, string>>(defaults: Table) =>
  Object.fromEntries(
    Object.entries(defaults).map(([name, value]) => [name, process.env[name] || value]),
  ) as Table;

const settings = readSettings(SETTINGS);
/**
 * Read apart from `settings`, because that object goes whole into `extra`. A signing value moved
 * to the other table would be shipped inside the app.
 */
const { VERSION_CODE, SIGNING_STORE_FILE, SIGNING_KEY_ALIAS, SIGNING_PASSWORD } =
  readSettings(BUILD_SETTINGS);

const { FIREBASE_SERVICES_FILE, BRANCH_KEY, FACEBOOK_APP_ID, FACEBOOK_CLIENT_TOKEN } = settings;

/** With these of the sandbox nobody could sign in to a real service. */
const KEYS = ['LISTING_API_KEY', 'SIGN_IN_USER_POOL_ID', 'SIGN_IN_CLIENT_ID'] as const;

/**
 * Takes a name and value pair as `Object.entries` gives it. The placeholder counts anywhere in the
 * value, so `{sandbox}/terms/` matches as well as the bare `{sandbox}`.
 */
const isOfSandbox = ([, value]: [string, string]) => value.includes('{sandbox}');
const sandboxAddresses = Object.entries(settings).filter(isOfSandbox);
const isSandbox = sandboxAddresses.length > 0;
// Fewer placeholders than the defaults hold means that at least one address was replaced, and then
// none may remain. With only TERMS_URL set to a real address, 12 of the 13 are left, and the error
// names those 12 and the unchanged keys. With nothing set, 13 equals 13 and the build goes on.
if (sandboxAddresses.length < Object.entries(SETTINGS).filter(isOfSandbox).length) {
  // The keys contain no placeholder, so one still of the sandbox is recognised by being equal to
  // its default.
  const sandboxKeys = KEYS.filter((name) => settings[name] === SETTINGS[name]);
  const names = [...sandboxAddresses.map(([name]) => name), ...sandboxKeys];
  if (names.length > 0) {
    throw new Error(`Beside real addresses, these are still the sandbox's: ${names.join(', ')}`);
  }
}
const NAVY = '#0B2E4A';
const BLUE = '#2566B0';

/** Hosts whose https links open the app. */
const linkHosts = [settings.MARKETING_LINK_HOST, ...settings.SHORT_LINK_HOST_SUFFIXES.split(',')];
// The default is the bare placeholder, from which `new URL` would throw, so only a real https
// address adds its host.
if (settings.WEB_SITE_BASE_URL.startsWith('https://')) {
  linkHosts.push(new URL(settings.WEB_SITE_BASE_URL).host);
}

/**
 * The name serves as both folder and file: `500Medium_Italic` gives
 * `roboto/500Medium_Italic/Roboto_500Medium_Italic.ttf`. Weight and style are not read from it and
 * must be passed to match.
 */
const roboto = (name: string, weight: number, style: 'normal' | 'italic' = 'normal') => ({
  path: `./node_modules/@expo-google-fonts/roboto/${name}/Roboto_${name}.ttf`,
  weight,
  style,
});

const plugins: ExpoConfig['plugins'] = [
  [
    'expo-build-properties',
    // The sandbox answers without encryption.
    { android: { usesCleartextTraffic: isSandbox } },
  ],
  [
    'expo-font',
    {
      android: {
        fonts: [
          {
            fontFamily: 'Roboto',
            fontDefinitions: [
              roboto('300Light', 300),
              roboto('400Regular', 400),
              roboto('500Medium', 500),
              roboto('500Medium_Italic', 500, 'italic'),
              roboto('600SemiBold', 600),
              roboto('700Bold', 700),
              roboto('900Black', 900),
            ],
          },
        ],
      },
    },
  ],
  ['expo-splash-screen', { image: './assets/splash.png', imageWidth: 160, backgroundColor: NAVY }],
  ['expo-notifications', { icon: './assets/notification-icon.png', color: NAVY }],
  'expo-location',
  ['expo-media-library', { granularPermissions: [] }],
  ['expo-image-picker', { microphonePermission: false }],
];

if (FIREBASE_SERVICES_FILE) {
  // The performance plugin is left out: it would report every request's URL, including those
  // that identify a user.
  plugins.push('@react-native-firebase/app', '@react-native-firebase/crashlytics');
}
// The client token has no check of its own and is used only together with an app id. An id of 123
// gives the scheme `fb123`.
if (FACEBOOK_APP_ID) {
  plugins.push([
    'react-native-fbsdk-next',
    {
      appID: FACEBOOK_APP_ID,
      clientToken: FACEBOOK_CLIENT_TOKEN,
      displayName: 'Quaymart',
      scheme: `fb${FACEBOOK_APP_ID}`,
      isAutoInitEnabled: true,
      // The advertising id is not collected until the app enables it.
      advertiserIDCollectionEnabled: false,
    },
  ]);
}

/**
 * The version code arrives as text and is turned into a number, so '42' becomes 42. An empty
 * services file becomes undefined, which leaves that key unset.
 */
let config: ExpoConfig = {
  name: 'Quaymart',
  slug: 'quaymart',
  scheme: 'quaymart',
  version: '1.0.0',
  orientation: 'portrait',
  platforms: ['android', 'web'],
  userInterfaceStyle: 'light',
  icon: './assets/icon.png',
  android: {
    package: settings.APP_PACKAGE,
    versionCode: Number(VERSION_CODE),
    // A backup would carry sessions to another device.
    allowBackup: false,
    googleServicesFile: FIREBASE_SERVICES_FILE || undefined,
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: NAVY },
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: linkHosts.map((host) => ({ scheme: 'https', host })),
      },
    ],
    permissions: [],
    // Libraries bring these along for things the app does not do.
    blockedPermissions: [
      'android.permission.ACCESS_FINE_LOCATION',
      'android.permission.RECORD_AUDIO',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.VIBRATE',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  plugins,
  extra: settings,
};

// Each wrapper takes the configuration so far and returns the one to go on with, so its result
// must be assigned back or its change is lost.
config = withMainComponentName(config, 'quaymart');
config = withAppColours(config, BLUE);
config = withMarketingPushes(config);
// Without a store file the alias and the password have no effect.
if (SIGNING_STORE_FILE) {
  config = withReleaseKey(config, {
    file: SIGNING_STORE_FILE,
    alias: SIGNING_KEY_ALIAS,
    password: SIGNING_PASSWORD,
  });
}
// Consent needs both values; if either is empty, the native module is left out of the build.
if (!settings.CONSENT_API_KEY || !settings.CONSENT_NOTICE_ID) {
  config = withoutModule(config, 'quaymart-consent');
}
if (BRANCH_KEY) config = withLinkAttribution(config, { key: BRANCH_KEY });
// Needs both services: with only one of them configured there is no gate.
if (BRANCH_KEY && FIREBASE_SERVICES_FILE) config = withAnalyticsGate(config);
// Plugins run in reverse order, and `withLinkAttribution` builds on this one.
config = withFreshLinks(config);

export default config;
