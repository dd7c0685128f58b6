import { icons } from '@/components/icons';
import { useTheme } from '@/theme';
import { useNLPSearchFlag } from '@/utils/remoteConfig';

const SEARCH_PLACEHOLDER_DEFAULT = 'Search by type or make';
const SEARCH_PLACEHOLDER_NLP = 'Search boats by any detail…';

/** The search fields' placeholder; it depends on whether natural-language search is enabled. */
export const useSearchPlaceholder = (): string => {
  const { isNLPSearchEnabled } = useNLPSearchFlag();
  return isNLPSearchEnabled ? SEARCH_PLACEHOLDER_NLP : SEARCH_PLACEHOLDER_DEFAULT;
};

export const useSearchLeftIcon = () => {
  const { isNLPSearchEnabled } = useNLPSearchFlag();
  const Icon = isNLPSearchEnabled ? icons.NlpSearchInactiveIcon : icons.MagnifyingGlassIcon;
  return <Icon width={24} height={24} />;
};

/** Text colours for the search field; where undefined, the field uses its defaults. */
export const useSearchColors = (): { textColor?: string; placeholderTextColor?: string } => {
  const { isNLPSearchEnabled } = useNLPSearchFlag();
  const { primary } = useTheme().colors.basic.text;
  return isNLPSearchEnabled ? { textColor: primary, placeholderTextColor: primary } : {};
};
