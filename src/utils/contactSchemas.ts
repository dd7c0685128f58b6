import { z } from 'zod';

import { VALID_PHONE_PATTERN_REGEX, validateEmail } from './contactDetails';

const PHONE_INVALID = 'Phone format is invalid';
const EMAIL_REQUIRED = 'Email field is required';

/** Trims first: spaces alone are no text, and keyboards add one after a completed word. */
export const requiredText = (message: string) => z.string(message).trim().min(1, message);

export const requiredPhoneSchema = z
  .string()
  .min(1, 'Phone field is required')
  .regex(VALID_PHONE_PATTERN_REGEX, PHONE_INVALID);

export const optionalPhoneSchema = z
  .string()
  .refine((phone) => phone === '' || VALID_PHONE_PATTERN_REGEX.test(phone), PHONE_INVALID);

export const requiredEmailSchema = requiredText(EMAIL_REQUIRED).refine(
  validateEmail,
  'Email format is invalid',
);
