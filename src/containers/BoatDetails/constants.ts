import { BUTTONS_VARIANTS } from '@/shared/components/buttons/tapButtonVariants';

export const FOOTER_HEIGHT = 60;
/** The sheet's space at either side. */
export const SHEET_INSET = 20;

export const BOAT_INFO_ITEMS = {
  DESCRIPTION: 'DESCRIPTION',
  LOCATION: 'LOCATION',
  ENGINES: 'ENGINES',
} as const;

export const BOAT_ERRORS = {
  NOT_AVAILABLE:
    'Sorry, this boat is no longer available. See other options or start a new search.',
} as const;

/** For placeholders that stand on a picture or must catch the eye. */
export const darkShimmerColors = ['#d4d7d9', '#bbbdbf', '#d4d7d9'] as const;

export const loadingPlaceholderButtons = [
  { text: 'Call', variant: BUTTONS_VARIANTS.secondary, disabled: true },
  { text: 'Message', variant: BUTTONS_VARIANTS.primary, disabled: true },
];

export const ERROR_MESSAGE = 'Unable to submit call with error:';

/** How much of the screen the opened sheet covers. */
export const SNAP_POINTS_FULL_HEIGHT = '85%';

export const ADDITIONAL_BOATS_TITLES = {
  MORE_FROM_SELLER: 'More From This Seller',
  SIMILAR_BOATS: 'Similar Boats',
} as const;

/** The places of the pull-up sheet: as high as the header, or nearly the whole screen. */
export enum BottomSheetState {
  OPEN = 0,
  EXPANDED = 1,
}
