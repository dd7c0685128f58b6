import { setting } from '@/platform/settings';

export const BUILD_TYPE = {
  PRODUCTION: 'production',
  DETOX: 'detox',
  STAGING: 'staging',
  LOCAL: 'local',
} as const;

/** The kind of this build. */
export const buildType = setting('BUILD_TYPE');

export const isDetox = buildType === BUILD_TYPE.DETOX;
export const isAndroid: boolean = true;
export const isIOS: boolean = false;

export const LINK_TYPE = {
  /** The app's own scheme. */
  DEEP_LINK: 'deep_link',
  /** A page of the web site. */
  UNIVERSAL_LINK: 'universal_link',
  /** A tracked link of the marketing service. */
  ITERABLE_LINK: 'iterable_link',
  /** A short link of the link service. */
  DYNAMIC_LINK: 'dynamic_link',
  UNDEFINED: 'undefined',
} as const;
