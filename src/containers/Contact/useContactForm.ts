import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useEffectEvent } from 'react';
import { useForm, type UseFormReturn } from 'react-hook-form';
import type { z } from 'zod';

import { useUser, useUserProfile, type UserProfileRecord, type UserRecord } from '@/queries/user';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { leadTyped } from '@/store/slices/drafts';
import type { BoatDetailsApiRecord } from '@/utils/boats/types';
import { phoneParser, readZip } from '@/utils/contactDetails';

import type { ContactFormValues } from './formSchemes';

const formatUserName = ({ firstname = '', lastname = '' }: Partial<UserRecord>) =>
  `${firstname ?? ''} ${lastname ?? ''}`.trim();

/** What the account's records know of the buyer; either may be missing. */
export const contactFormInitializer = ({
  user,
  userProfile,
}: {
  user?: UserRecord;
  userProfile?: UserProfileRecord;
}) => ({
  fullName: formatUserName(user ?? {}) || formatUserName(userProfile ?? {}),
  email: user?.username ?? '',
  phone: phoneParser(userProfile?.phone) ?? '',
  zip: readZip(userProfile?.address?.zip),
});

type Schema = z.ZodType<ContactFormValues, ContactFormValues>;

/** Whom and what a contact form is about. */
export interface LeadContext {
  /** The boat that the message is about. */
  imtId: string;
  /** Set for a manufacturer's listing, whose form also asks for the buyer's zip code. */
  oemDetails?: BoatDetailsApiRecord['oemDetails'];
  leadValidation?: BoatDetailsApiRecord['leadValidation'];
  isGuestUser: boolean;
}

interface Options extends LeadContext {
  schema: Schema;
  /** For sellers who want to call back. */
  schemaWithPhone: Schema;
  comments?: string;
  /** Unless the form shows its errors elsewhere, the first wrong field takes the focus. */
  shouldFocusError?: boolean;
}

/** Restores the boat's draft into the form, and keeps the draft up to date as the user types. */
const useLeadDraft = (
  imtId: string,
  { setValue, subscribe }: UseFormReturn<ContactFormValues>,
): void => {
  const { dispatch, getState } = useAppStore();

  useEffect(() => {
    const { typed = {} } = getState().drafts.leads[imtId] ?? {};
    for (const [name, value] of Object.entries(typed)) {
      setValue(name as keyof ContactFormValues, value, { shouldDirty: true });
    }
    return subscribe({
      formState: { values: true },
      callback: ({ values, name, type }) => {
        if (type !== 'change' || !name) return;
        dispatch(leadTyped(imtId, { [name]: values[name as keyof ContactFormValues] }));
      },
    });
  }, [dispatch, getState, imtId, setValue, subscribe]);
};

/** The state of a contact form. What the user has not typed into follows the account's records. */
export const useContactForm = ({
  imtId,
  oemDetails,
  leadValidation,
  isGuestUser,
  schema,
  schemaWithPhone,
  comments = '',
  shouldFocusError = true,
}: Options) => {
  const isPhoneRequired = leadValidation?.phoneValidation === true;
  // The zip counts only where its field is shown: elsewhere the user could not correct it.
  const hasZip = Boolean(oemDetails);
  const { data: user, isPending: isUserPending } = useUser({ enabled: !isGuestUser });
  const { data: userProfile, isPending: isProfilePending } = useUserProfile({
    enabled: !isGuestUser,
  });
  const asGuest = useAppSelector(({ drafts }) => drafts.leads[imtId]?.asGuest);
  const known = contactFormInitializer(isGuestUser ? {} : { user, userProfile });
  const { email } = known;
  // What the account lacks is not known before its records have arrived, or failed to.
  const typed = isUserPending || isProfilePending ? undefined : asGuest;
  const fullName = known.fullName || (typed?.fullName ?? '');
  const phone = known.phone || (typed?.phone ?? '');
  const zip = hasZip ? known.zip : '';

  const form = useForm<ContactFormValues>({
    resolver: zodResolver(isPhoneRequired ? schemaWithPhone : schema),
    shouldFocusError,
    defaultValues: { fullName, email, phone, zip, comments },
  });
  const { control, formState, getFieldState, handleSubmit, resetField, trigger } = form;
  const { errors, isSubmitted, isValid, dirtyFields } = formState;

  useLeadDraft(imtId, form);

  const follow = useEffectEvent((values: typeof known) => {
    for (const [name, defaultValue] of Object.entries(values)) {
      const field = name as keyof typeof values;
      if (!getFieldState(field).isDirty) resetField(field, { defaultValue });
    }
    if (isSubmitted) void trigger();
  });
  useEffect(() => follow({ fullName, email, phone, zip }), [fullName, email, phone, zip]);

  return {
    control,
    errors,
    handleSubmit,
    hasZip,
    isPhoneRequired,
    isEmailLocked: email !== '' && !dirtyFields.email,
    isRefused: isSubmitted && !isValid,
  };
};
