/**
 * Exactly ten digits and nothing else: "0123456789" passes, "012-345-6789" does not.
 */
export const VALID_PHONE_PATTERN_REGEX = /^[0-9]{10}$/;
