/**
 * Keeps the test ids of the boat page in one place, so that components and tests can refer to an
 * element without repeating its string.
 */
export const SCREEN_TEST_ID = 'boat_details_screen';
export const CALL_BUTTON_TEST_ID = 'call_button';
export const MESSAGE_BUTTON_TEST_ID = 'message_button';
export const LOADING_NAVBAR_TEST_ID = 'boat_details_loading_navbar';
export const IMAGES_LOADING_TEST_ID = 'boat_images_loading';
export const DETAILS_LOADING_TEST_ID = 'boat_details_loading';
export const HANDLE_TEST_ID = 'boat_details_handle';

export const BODY_TEST_IDS = {
  SCROLL_VIEW: 'pullover_view',
  HEADER: 'boat-details-header-wrapper',
} as const;
