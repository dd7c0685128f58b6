import { SELLER_TYPES } from '@/shared/constants/searchParams';
import { formatHullOptions } from '@/utils/search/hullOptions';
import { normalizeMakeModelValue } from '@/utils/search/makeModel';
import { arrayToString, createSearchParamsMapper } from '@/utils/search/paramMappers';

import {
  mapNLPPriceRevisedSince,
  parseNLPCabins,
  parseNLPDraft,
  parseNLPEngine,
  parseNLPEngineHours,
  parseNLPNumberOfEngines,
} from './promptParsers';
import type { NLPQueryParams } from './types';

const ANY_CONDITION = 'all';

const mapSellerType = (type: string | undefined): string =>
  type === SELLER_TYPES.PRIVATE || type === SELLER_TYPES.DEALER ? type : SELLER_TYPES.ALL;

/** The service's fields as the search state holds them; what it did not name is empty. */
export const mapNLPParamsToSearchParams = createSearchParamsMapper((params: NLPQueryParams) => {
  const { engine, numberOfEngines } = parseNLPEngine(params.engine);
  return {
    condition: params.condition === ANY_CONDITION ? '' : (params.condition ?? ''),
    hullMaterial: formatHullOptions(arrayToString(params.hullMaterial) as string),
    hullShape: arrayToString(params.hullShape) as string,
    fuelType: arrayToString(params.fuelType) as string,
    engine,
    numberOfEngines: params.numberOfEngines
      ? parseNLPNumberOfEngines(params.numberOfEngines)
      : numberOfEngines,
    zip: params.zip ?? '',
    city: arrayToString(params.city) as string,
    state: params.state || params.subdivision || params.US_state || '',
    sellerType: mapSellerType(params.sellerType),
    multiFacetedBoatTypeClass: params.multiFacetedBoatTypeClass ?? '',
    multiFacetedMakeModel: normalizeMakeModelValue(params.multiFacetedMakeModel),
    draft: parseNLPDraft(params.draft),
    cabins: parseNLPCabins(params.cabins),
    engineOneHours: parseNLPEngineHours(params.engineOneHours),
    priceRevisedSince: mapNLPPriceRevisedSince(params.priceRevisedSince),
  };
});
