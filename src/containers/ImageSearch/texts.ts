/**
 * The message for a photo that could not be processed, whatever the cause.
 */
export const PROCESSING_FAILED =
  "Sorry, we're having trouble processing your image. Please try again.";
