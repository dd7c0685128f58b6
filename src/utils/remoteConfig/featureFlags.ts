/*
 * Names the remote parameters the app reads, gives some of them defaults and wraps the on/off ones
 * in hooks. The hooks go through `useFeatureFlagValue` to the context of `RemoteConfigProvider`,
 * so a component renders again when fetched values arrive. Until then, a flag without a default is
 * off. The strings must match the keys of the remote configuration exactly.
 */
import { deviceInfo } from '@/platform/deviceInfo';

import { useRemoteConfigContext } from './RemoteConfigProvider';

/**
 * Not all of these are switches: `POST_LEAD_FORM_COOP_INTERVAL` holds a number as text, which
 * `useFeatureFlagValue` would read as false.
 */
export const FeatureFlagNames = {
  ENABLE_LARGER_HEART_ICON: 'enableLargerHeartIcon',
  ENABLE_IMAGE_RECOGNITION_SEARCH: 'enableImageRecognitionSearch',
  ENABLE_BRAND_AMP: 'enableBrandAmp',
  ENABLE_NEW_CONTACT_FORM: 'enableNewContactForm',
  POST_LEAD_FORM_COOP_INTERVAL: 'postLeadFormCoopInterval',
  ENABLE_POST_LEAD: 'enablePostLead',
  ENABLE_ADBUTLER: 'enableAdbutler',
  ENABLE_NLP_SEARCH: 'enableNlpSearch',
  ENABLE_NEW_BDP_TAB: 'enableNewBDPTab',
  ENABLE_FSBO_IN_APP: 'enableFSBOInApp',
  ENABLE_NEW_SEARCH_FILTERS: 'enableNewSearchFilters',
  ENABLE_ML_SORT: 'enableMLSort',
} as const;

/**
 * Parameters read as text or number, not as on/off flags.
 */
export const defaultParameterKeys = {
  APP_VERSION: 'appVersion',
  NOTIFICATION_PROMPT_COOLDOWN_DAYS: 'notification_prompt_cooldown_days',
  X_RECOS_RANKER_VARIANT: 'xRecosRankerVariant',
} as const;

/** In force until a fetched value exists. */
export const defaultAppParameters: Record<string, string> = {
  [defaultParameterKeys.APP_VERSION]: deviceInfo.appVersion,
  [defaultParameterKeys.NOTIFICATION_PROMPT_COOLDOWN_DAYS]: '0',
  [FeatureFlagNames.ENABLE_POST_LEAD]: 'false',
  [FeatureFlagNames.POST_LEAD_FORM_COOP_INTERVAL]: '60',
  [defaultParameterKeys.X_RECOS_RANKER_VARIANT]: '',
};

/** The locale given to new accounts. */
export const locale = 'en-US';

/**
 * True for the exact text "true" and for nothing else. As it reads a context, it must be called
 * under the rules of hooks.
 */
export const useFeatureFlagValue = (key: string): boolean =>
  useRemoteConfigContext().isParameterEnabled(key);

/**
 * Like its siblings below, it builds a new object on each call: depend on the boolean inside, not
 * on the object, in effects and memos.
 */
export const useImageRecognitionSearchFlag = () => ({
  isImageRecognitionSearchEnabled: useFeatureFlagValue(
    FeatureFlagNames.ENABLE_IMAGE_RECOGNITION_SEARCH,
  ),
});

/**
 * The names differ here: the flag behind this hook is `enableBrandAmp`.
 */
export const useBrokerDealerFlag = () => ({
  isBrokerDealerEnabled: useFeatureFlagValue(FeatureFlagNames.ENABLE_BRAND_AMP),
});

export const useNewContactFormFlag = () => ({
  isNewContactFormEnabled: useFeatureFlagValue(FeatureFlagNames.ENABLE_NEW_CONTACT_FORM),
});

export const useNLPSearchFlag = () => ({
  isNLPSearchEnabled: useFeatureFlagValue(FeatureFlagNames.ENABLE_NLP_SEARCH),
});

export const useNewBDPTabFlag = () => ({
  isNewBDPTabEnabled: useFeatureFlagValue(FeatureFlagNames.ENABLE_NEW_BDP_TAB),
});

export const useFSBOInAppFlag = () => ({
  isFSBOInAppEnabled: useFeatureFlagValue(FeatureFlagNames.ENABLE_FSBO_IN_APP),
});

export const useNewSearchFilterFlag = () => ({
  isNewSearchFiltersEnabled: useFeatureFlagValue(FeatureFlagNames.ENABLE_NEW_SEARCH_FILTERS),
});

/**
 * Kept outside the hook so that the same object is handed out on each render, which spares
 * consumers that compare by reference.
 */
const LARGER_HIT_SLOP = { top: 10, bottom: 10, left: 10, right: 10 };

/**
 * Icon size and touch area hang on one flag, so they change together; with the flag off, `hitSlop`
 * is undefined and adds no area.
 */
export const useHeartFeatureFlags = () => {
  const isLargerHeartIconEnabled = useFeatureFlagValue(FeatureFlagNames.ENABLE_LARGER_HEART_ICON);
  return {
    isLargerHeartIconEnabled,
    hitSlop: isLargerHeartIconEnabled ? LARGER_HIT_SLOP : undefined,
  };
};
