import { BOTTOM_TAB_TYPE, type BottomTabType } from '@/utils/search/chipIds';

const AFFECTED_API_LEVELS: readonly number[] = [33, 34];
const SHARE_OF_WINDOW = 0.32;

/** Android 13 and 14 push a higher sheet out of the window when the keyboard comes up. */
export const getSaveSearchMaxDynamicContentSize = (
  kind: BottomTabType,
  apiLevel: number,
  windowHeight: number,
): number | undefined =>
  kind === BOTTOM_TAB_TYPE.SAVE_SEARCH && AFFECTED_API_LEVELS.includes(apiLevel)
    ? SHARE_OF_WINDOW * windowHeight
    : undefined;
