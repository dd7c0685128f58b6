export interface StoreRating {
  /** Asks for a rating within the app; false when the system has no such prompt. */
  requestReview(): Promise<boolean>;
  openStorePage(): Promise<void>;
}
