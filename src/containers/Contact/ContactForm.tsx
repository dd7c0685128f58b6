import { StyleSheet, View } from 'react-native';

import { TapButton } from '@/shared/components/buttons/TapButton';
import { ControlledInput } from '@/shared/components/inputs/ControlledInput';
import { Errors } from '@/shared/components/messages/Errors';
import type { BoatDetailsApiRecord } from '@/utils/boats/types';

import { contactFields } from './contactFields';
import { ContactTimeOptions } from './ContactTimeOptions';
import { formScheme, formSchemeLeadValidation, type ContactFormValues } from './formSchemes';
import { useContactForm } from './useContactForm';

export interface ContactFormProps {
  onSubmitContact: (values: ContactFormValues) => Promise<void>;
  /** The space below the form. */
  keyboard: number;
  /** Set for boats that a brand shows: it asks where the buyer lives. */
  oemDetails?: BoatDetailsApiRecord['oemDetails'];
  leadValidation?: BoatDetailsApiRecord['leadValidation'];
  isGuestUser: boolean;
  /** There is nothing to send, or not yet. */
  isResting: boolean;
  /** The boat that the message is about. */
  imtId: string;
}

interface Props extends ContactFormProps {
  /** Called when the list of errors appears at the top. */
  onRefuse: () => void;
}

const FIELDS = Object.keys(formScheme.shape) as (keyof ContactFormValues)[];

export const ContactForm = ({
  onSubmitContact,
  keyboard,
  oemDetails,
  leadValidation,
  isGuestUser,
  isResting,
  imtId,
  onRefuse,
}: Props) => {
  const isPhoneRequired = leadValidation?.phoneValidation === true;
  const { control, errors, handleSubmit, isEmailLocked, isRefused } = useContactForm({
    imtId,
    schema: isPhoneRequired ? formSchemeLeadValidation : formScheme,
    isGuestUser,
    hasZip: Boolean(oemDetails),
    shouldFocusError: false,
  });

  return (
    <View style={[styles.form, { marginBottom: keyboard }]}>
      {FIELDS.filter((field) => errors[field]).map((field) => (
        <Errors key={field} show message={errors[field]?.message} style={styles.error} />
      ))}
      <ControlledInput
        {...contactFields.fullName}
        control={control}
        label="Full Name"
        placeholder="First & Last Name"
        autoComplete="name"
      />
      <ControlledInput
        {...contactFields.email}
        control={control}
        label="Email"
        placeholder="Email"
        autoComplete="email"
        autoCapitalize="none"
        isDisabled={isEmailLocked}
      />
      <ControlledInput
        {...contactFields.phone}
        control={control}
        label="Phone"
        placeholder="NNN-NNN-NNNN"
        autoComplete="tel"
        required={isPhoneRequired}
      />
      {oemDetails && (
        <ControlledInput
          {...contactFields.zip}
          control={control}
          label="Zip Code"
          placeholder="Zip Code"
          autoComplete="postal-code"
        />
      )}
      <ContactTimeOptions name="time" control={control} />
      <ControlledInput
        {...contactFields.comments}
        control={control}
        label="Comments"
        placeholder="Comments"
        autoComplete="off"
        multiline
      />
      <TapButton
        text="Contact Seller"
        disabled={isRefused || isResting}
        handlePress={() => void handleSubmit(onSubmitContact, onRefuse)()}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  form: { flexGrow: 1, paddingTop: 15 },
  error: { marginBottom: 12 },
});
