/*
 * Holds the validation rules of both contact forms, each with a variant that applies the stricter
 * phone rule.
 */
import { z } from 'zod';

import { requiredEmailSchema, requiredPhoneSchema, requiredText } from '@/utils/contactSchemas';

const text = z.string().optional();

/** A form tells its errors in the order of these fields. */
export const formScheme = z.object({
  fullName: requiredText('Name field is required'),
  phone: z.string(),
  zip: text,
  comments: text,
  time: text,
  email: requiredEmailSchema,
});

/**
 * `extend` replaces the phone rule but keeps its place, so the order of the errors stays the same.
 */
export const formSchemeLeadValidation = formScheme.extend({ phone: requiredPhoneSchema });

/**
 * A phone needs 1 to 15 characters here. The zip may be missing or empty, but '3310' fails where
 * '33101' passes.
 */
export const brokerDealerFormScheme = z.object({
  fullName: requiredText('First & Last Name is required'),
  phone: z.string().min(1, 'Phone is required').max(15, 'Phone format is invalid'),
  zip: z
    .string()
    .regex(/^(\d{5})?$/, 'ZIP Code must be exactly 5 digits')
    .optional(),
  comments: text,
  email: requiredEmailSchema,
});

export const brokerDealerFormSchemeLeadValidation = brokerDealerFormScheme.extend({
  phone: requiredPhoneSchema,
});

/** What either form hands over. */
export type ContactFormValues = z.infer<typeof formScheme>;
