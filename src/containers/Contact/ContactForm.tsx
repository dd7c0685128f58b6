/*
 * Renders the contact form with a title on its inputs, a choice of contact time and a list of
 * errors at the top. `useContactForm` holds the state and picks the scheme; a submission then goes
 * to `onSubmitContact` with checked values, or to `onRefuse` when a field is wrong. The parent
 * uses the latter to bring the errors into view.
 */
import { StyleSheet, View } from 'react-native';

import { TapButton } from '@/components/buttons/TapButton';
import { ControlledInput } from '@/components/inputs/ControlledInput';
import { Errors } from '@/components/messages/Errors';

import { contactFields, sendButton } from './contactFields';
import { ContactTimeOptions } from './ContactTimeOptions';
import { formScheme, formSchemeLeadValidation, type ContactFormValues } from './formSchemes';
import { useContactForm, type LeadContext } from './useContactForm';

/**
 * Shared by both contact forms. What comes from `LeadContext` is not read in the form itself but
 * passed on whole to `useContactForm`.
 */
export interface ContactFormProps extends LeadContext {
  /**
   * Receives values that have passed the form's scheme, never the raw input.
   */
  onSubmitContact: (values: ContactFormValues) => Promise<void>;
  /** The space below the form. */
  keyboard: number;
  /** Disables sending: the boat is still loading, or this text is being sent or has been sent. */
  isResting: boolean;
}

interface Props extends ContactFormProps {
  /** Called when the list of errors appears at the top. */
  onRefuse: () => void;
}

/**
 * Follows the scheme's declaration order, which is therefore the order of the errors: with name,
 * phone and e-mail all wrong, the list reads name, phone, e-mail, although the e-mail input stands
 * above the phone.
 */
const FIELDS = Object.keys(formScheme.shape) as (keyof ContactFormValues)[];

/** The older contact form: while its flag is on, `BrokerDealerForm` stands in its place. */
export const ContactForm = ({
  onSubmitContact,
  onRefuse,
  keyboard,
  isResting,
  ...context
}: Props) => {
  // Focus on a wrong field is off because the errors are listed at the top, and a focused input
  // further down would draw the view away from them. No `comments` are given, so that field starts
  // empty unless a draft fills it.
  const { control, errors, handleSubmit, ...form } = useContactForm({
    ...context,
    schema: formScheme,
    schemaWithPhone: formSchemeLeadValidation,
    shouldFocusError: false,
  });

  // The bottom margin comes from the parent and changes with the keyboard. Only fields that have
  // an error get a line in the list, so a valid form starts directly with its inputs.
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
        isDisabled={form.isEmailLocked}
      />
      <ControlledInput
        {...contactFields.phone}
        control={control}
        label="Phone"
        placeholder="NNN-NNN-NNNN"
        autoComplete="tel"
        required={form.isPhoneRequired}
      />
      {form.hasZip && (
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
        {...sendButton}
        disabled={form.isRefused || isResting}
        handlePress={() => void handleSubmit(onSubmitContact, onRefuse)()}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  form: { flexGrow: 1, paddingTop: 15 },
  error: { marginBottom: 12 },
});
