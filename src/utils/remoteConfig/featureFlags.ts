import { FeatureFlagNames } from './keys';
import { useRemoteConfigContext } from './RemoteConfigProvider';

export { FeatureFlagNames };

export const useFeatureFlagValue = (key: string): boolean =>
  useRemoteConfigContext().isParameterEnabled(key);

export const useImageRecognitionSearchFlag = () => ({
  isImageRecognitionSearchEnabled: useFeatureFlagValue(
    FeatureFlagNames.ENABLE_IMAGE_RECOGNITION_SEARCH,
  ),
});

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

const LARGER_HIT_SLOP = { top: 10, bottom: 10, left: 10, right: 10 };

export const useHeartFeatureFlags = () => {
  const isLargerHeartIconEnabled = useFeatureFlagValue(FeatureFlagNames.ENABLE_LARGER_HEART_ICON);
  return {
    isLargerHeartIconEnabled,
    hitSlop: isLargerHeartIconEnabled ? LARGER_HIT_SLOP : undefined,
  };
};
