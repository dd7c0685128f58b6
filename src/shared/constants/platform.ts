/*
 * Names the kinds of build and link, and reads this build's kind once, when the module loads.
 */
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
/**
 * Typed as `boolean`, not as a literal, so the compiler keeps treating both outcomes as possible.
 */
export const isAndroid: boolean = true;
export const isIOS: boolean = false;

export const LINK_TYPE = {
  UNDEFINED: 'undefined',
  DYNAMIC_LINK: 'dynamic_link',
  DEEP_LINK: 'deep_link',
  UNIVERSAL_LINK: 'universal_link',
  ITERABLE_LINK: 'iterable_link',
} as const;
