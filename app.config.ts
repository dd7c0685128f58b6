import type { ExpoConfig } from 'expo/config';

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

const settings = Object.fromEntries(
  Object.entries(SETTINGS).map(([name, value]) => [name, process.env[name] || value]),
) as typeof SETTINGS;

const config: ExpoConfig = {
  name: 'Quaymart',
  slug: 'quaymart',
  scheme: 'quaymart',
  version: '1.0.0',
  orientation: 'portrait',
  platforms: ['android', 'web'],
  userInterfaceStyle: 'light',
  android: {
    package: settings.APP_PACKAGE,
    permissions: [],
    blockedPermissions: ['android.permission.CAMERA'],
  },
  web: { bundler: 'metro', output: 'single' },
  extra: settings,
};

export default config;
