import type { UnknownRecord } from '@/utils/search/bodyParams';

/** The search fields that the service reads out of a prompt. */
export type NLPQueryParams = {
  price?: string;
  year?: string;
  length?: string;
  condition?: string;
  hullMaterial?: string | string[];
  hullShape?: string | string[];
  fuelType?: string | string[];
  engine?: string;
  numberOfEngines?: string | number;
  zip?: string;
  city?: string | string[];
  state?: string;
  subdivision?: string;
  US_state?: string;
  country?: string;
  sellerType?: string;
  multiFacetedBoatTypeClass?: string;
  multiFacetedMakeModel?: string;
  draft?: string;
  cabins?: string;
  engineOneHours?: string;
  priceRevisedSince?: unknown;
  /** Asks for boats near the device. */
  locationMode?: boolean;
};

/** What the service understood of a prompt. */
export type NLPSearchResponse = {
  queryParams?: NLPQueryParams;
  /** Body filters, flat or grouped. */
  body?: UnknownRecord;
};
