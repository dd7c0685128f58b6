import { STORAGE_KEY_PREFIX } from '@/constants/storage';
import { keyValueStore } from '@/platform/keyValueStore';
import { shouldShowQuestionnaire, type QuestionnaireResponse } from '@/queries/questionnaire';
import { FeatureFlagNames, useRemoteConfigContext } from '@/utils/remoteConfig';

const STORAGE_KEY = `${STORAGE_KEY_PREFIX}questionnaire_shown_date`;
const DAY_MS = 24 * 60 * 60 * 1000;
const DEFAULT_PAUSE_IN_DAYS = 60;

/** When the questionnaire was last shown on this device. */
export const questionnaireStorageService = {
  /** Never rejects: if storing fails, the questionnaire is merely shown again. */
  markAsShown: () =>
    keyValueStore.setItem(STORAGE_KEY, new Date().toISOString()).catch(() => undefined),

  /** True if it was never shown or the pause has passed; false if storage cannot be read. */
  shouldShowQuestionnaire: async (pauseInDays: number): Promise<boolean> => {
    try {
      const lastShown = Date.parse((await keyValueStore.getItem(STORAGE_KEY)) ?? '');
      return Number.isNaN(lastShown) || Date.now() - lastShown >= pauseInDays * DAY_MS;
    } catch {
      return false;
    }
  },
};

/** Whether a buyer who has just written to a seller is asked for more. */
export const useShouldShowQuestionnaire = () => {
  const { isParameterEnabled, getNumericParameter } = useRemoteConfigContext();
  const isPostLeadEnabled = isParameterEnabled(FeatureFlagNames.ENABLE_POST_LEAD);

  const checkShouldShow = async (response: QuestionnaireResponse): Promise<boolean> =>
    isPostLeadEnabled &&
    shouldShowQuestionnaire(response) &&
    questionnaireStorageService.shouldShowQuestionnaire(
      getNumericParameter(FeatureFlagNames.POST_LEAD_FORM_COOP_INTERVAL, DEFAULT_PAUSE_IN_DAYS),
    );

  return { checkShouldShow, isPostLeadEnabled };
};
