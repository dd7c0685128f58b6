import { CABIN_FILTER_VALUES, ENGINE_TYPES, SELLER_TYPES } from '@/shared/constants/searchParams';

import { actionTypes } from '../actionTypes';

export const SEARCH_ACTION_TYPES = actionTypes(
  'SELECT_OPTION',
  'RESET_FIELDS',
  'RESET_ALL',
  'SET_BROWSE_BY_TYPE',
  'SET_QUERY',
  'SET_USE_LOCATION',
  'SAVE_QUERY_PARAMS',
  'SET_SEARCH_TERM',
  'SET_NLP_APPLIED_FIELDS',
  'SET_BODY_PARAMS',
  'REMOVE_BODY_PARAM',
  'SET_TYPE_CLASSES',
  'HANDLE_UNIVERSAL_LINK_SEARCH',
  'HANDLE_IMAGE_SEARCH',
  'SET_SAVED_SEARCHES_PARAMS',
  'SET_SAVED_SEARCHES_USE_LOCATION',
);

/** What the single-choice filters offer. */
export const OPTIONS = {
  numberOfEngines: [
    { label: '1', value: '1' },
    { label: '2', value: '2' },
    { label: '3', value: '3' },
    { label: '4+', value: 'other' },
  ],
  fuelType: [
    { label: 'Gas', value: 'gasoline' },
    { label: 'Diesel', value: 'diesel' },
    { label: 'Electric', value: 'electric' },
    { label: 'Other', value: 'other' },
  ],
  engine: [
    { label: 'Inboard', value: ENGINE_TYPES.INBOARD },
    { label: 'Outboard', value: ENGINE_TYPES.OUTBOARD },
    { label: 'I/O', value: ENGINE_TYPES.INBOARD_OUTBOARD },
    { label: 'Jet-Drive', value: ENGINE_TYPES.JET_DRIVE },
  ],
  condition: [
    { label: 'New', value: 'new' },
    { label: 'Used', value: 'used' },
  ],
  cabins: [
    { label: '1', value: CABIN_FILTER_VALUES.ONE },
    { label: '2', value: CABIN_FILTER_VALUES.TWO },
    { label: '3', value: CABIN_FILTER_VALUES.THREE },
    { label: '4+', value: CABIN_FILTER_VALUES.FOUR_PLUS },
  ],
  sellerType: [
    { label: 'Dealer', value: SELLER_TYPES.DEALER, trackingValue: 'dealer' },
    { label: 'Private Seller', value: SELLER_TYPES.PRIVATE, trackingValue: 'private seller' },
  ],
  /** The slider's limits; its last position means no limit. */
  engineOneHours: { minHours: 0, maxHours: 10000, anyValueThreshold: 10100, numberOfSteps: 101 },
} as const;

/** The seller type that analytics get when none is chosen. */
export const ALL_SELLER_TYPE = 'all';
