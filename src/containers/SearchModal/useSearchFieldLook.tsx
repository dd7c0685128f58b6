import { icons } from '@/shared/components/icons';
import { useTheme } from '@/theme';
import { useNLPSearchFlag } from '@/utils/remoteConfig';

const SEARCH_PLACEHOLDER_DEFAULT = 'Search by type or make';
const SEARCH_PLACEHOLDER_NLP = 'Search boats by any detail…';

/** The caller's own text, or what the fields invite to: a type or make, or plain words. */
export const useSearchPlaceholder = (placeholder?: string): string => {
  const { isNLPSearchEnabled } = useNLPSearchFlag();
  return placeholder || (isNLPSearchEnabled ? SEARCH_PLACEHOLDER_NLP : SEARCH_PLACEHOLDER_DEFAULT);
};

export const useSearchLeftIcon = (width = 24) => {
  const { isNLPSearchEnabled } = useNLPSearchFlag();
  const Icon = isNLPSearchEnabled ? icons.NlpSearchInactiveIcon : icons.MagnifyingGlassIcon;
  return <Icon width={width} height={width} />;
};

/** Absent colours leave the field its own. */
export const useSearchColors = (): { textColor?: string; placeholderTextColor?: string } => {
  const { isNLPSearchEnabled } = useNLPSearchFlag();
  const { primary } = useTheme().colors.basic.text;
  return isNLPSearchEnabled ? { textColor: primary, placeholderTextColor: primary } : {};
};
