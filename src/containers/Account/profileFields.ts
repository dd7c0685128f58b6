/*
 * Validates the profile form and converts between the stored user and the form's values.
 * toFormValues fills each gap with an empty string, and toProfile folds the fields it does not
 * name, street to zip, back into a nested address. The e-mail is read from the account's username
 * and dropped on the way back.
 */
import { z } from 'zod';

import type { UserProfileRecord, UserRecord } from '@/queries/user';
import { phoneParser, readZip } from '@/utils/contactDetails';
import { optionalPhoneSchema, requiredEmailSchema, requiredText } from '@/utils/contactSchemas';

const ZIP_LENGTH = 5;

/**
 * A blank zip passes the length check on purpose, so it brings only the "required" message, while
 * "3310" brings the format message.
 */
export const formScheme = z.object({
  firstname: requiredText('First name field is required'),
  lastname: requiredText('Last name field is required'),
  email: requiredEmailSchema,
  phone: optionalPhoneSchema,
  street: z.string(),
  street2: z.string(),
  city: z.string(),
  state: z.string(),
  zip: z
    .string()
    .min(1, 'Zip Code is required')
    .refine((zip) => zip === '' || zip.length === ZIP_LENGTH, 'Invalid zip code format'),
});

export type ProfileFormValues = z.infer<typeof formScheme>;

/**
 * Digits are kept first and cut afterwards: "33101-1234" becomes "33101". A short input stays
 * short and is left for the schema to refuse.
 */
export const zipCodeParser = (text: string): string => text.replace(/\D/g, '').slice(0, ZIP_LENGTH);

export const toFormValues = (
  user: UserRecord | undefined,
  { firstname, lastname, phone, address = {} }: UserProfileRecord = {},
): ProfileFormValues => ({
  firstname: firstname ?? '',
  lastname: lastname ?? '',
  email: user?.username ?? '',
  phone: phoneParser(phone ?? ''),
  street: address.street ?? '',
  street2: address.street2 ?? '',
  city: address.city ?? '',
  state: address.state ?? '',
  zip: zipCodeParser(readZip(address.zip)),
});

/** The e-mail address belongs to the account, not to the profile. */
export const toProfile = ({
  firstname,
  lastname,
  phone,
  email: _email,
  ...address
}: ProfileFormValues): UserProfileRecord => ({ firstname, lastname, phone, address });
