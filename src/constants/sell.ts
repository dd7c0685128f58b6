/** Where a user enters the flow that sells a boat. */
export const FSBO_ENTRY = {
  BOTTOM_NAVIGATION: 'bottom_navigation',
  SELLING_TAB: 'selling_tab',
} as const;
