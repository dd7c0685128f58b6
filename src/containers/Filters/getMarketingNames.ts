import type { SearchFields } from '@/utils/marketing/track';
import { cleanClasses, cleanMakes, cleanModels } from '@/utils/search/typeClass';

const filled = (names: string[]) => (names.length > 0 ? names : undefined);

/** The makes, models and classes of a search as the marketing service gets them. */
export const getMarketingNames = (search: {
  multiFacetedMakeModel?: unknown;
  multiFacetedBoatTypeClass?: unknown;
}): Pick<SearchFields, 'make' | 'model' | 'class'> => {
  const makeModel = String(search.multiFacetedMakeModel ?? '');
  return {
    make: filled(cleanMakes(makeModel)),
    model: filled(cleanModels(makeModel)),
    class: filled(cleanClasses(String(search.multiFacetedBoatTypeClass ?? ''))),
  };
};
