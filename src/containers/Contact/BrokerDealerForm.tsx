/*
 * Renders the contact form with floating labels, and the seller's card above it when a remote flag
 * allows. `useContactForm` supplies the starting values, the draft and the validation, while the
 * parent supplies the sending and says when it must rest. Values reach `onSubmitContact` only
 * after they have passed the scheme.
 */
import { StyleSheet, View } from 'react-native';

import { TapButton } from '@/components/buttons/TapButton';
import { ControlledFloatingLabelInput } from '@/components/inputs/ControlledFloatingLabelInput';
import { useBrokerDealerFlag } from '@/utils/remoteConfig';

import { BrokerDealerCard } from './BrokerDealerCard';
import type { ContactFormProps } from './ContactForm';
import { contactFields, sendButton } from './contactFields';
import { brokerDealerFormScheme, brokerDealerFormSchemeLeadValidation } from './formSchemes';
import { useContactForm } from './useContactForm';

interface Props extends ContactFormProps {
  /**
   * The starting text of the comments; a comment kept in the boat's draft replaces it.
   */
  contactFormPreFilledComment?: string;
  onDealerCardPhonePress?: () => void;
}

/** The newer contact form: it shows whom the buyer writes to, and has a first comment ready. */
export const BrokerDealerForm = ({
  onSubmitContact,
  keyboard,
  isResting,
  contactFormPreFilledComment,
  onDealerCardPhonePress,
  ...context
}: Props) => {
  // This flag governs the card alone; the fields are there either way.
  const { isBrokerDealerEnabled } = useBrokerDealerFlag();
  // `context` carries the boat and the kind of user through to the hook. Focus stays at the hook's
  // default, so a refused form moves to its first wrong field. These schemes have no `time`, so a
  // time restored from a draft is stripped before sending.
  const { control, handleSubmit, ...form } = useContactForm({
    ...context,
    schema: brokerDealerFormScheme,
    schemaWithPhone: brokerDealerFormSchemeLeadValidation,
    comments: contactFormPreFilledComment,
  });
  // Spread first into the inputs, so that what follows it may override it.
  const field = { control, returnKeyType: 'done' } as const;

  // After a refused attempt the button stays disabled until the values are valid again, because
  // `isRefused` needs both a submission and a wrong value.
  return (
    <View style={{ marginBottom: keyboard }}>
      {isBrokerDealerEnabled && (
        <BrokerDealerCard boatId={context.imtId} onPhonePress={onDealerCardPhonePress} />
      )}
      <View style={styles.fields}>
        <ControlledFloatingLabelInput
          {...field}
          {...contactFields.fullName}
          placeholder="Full Name"
        />
        <ControlledFloatingLabelInput
          {...field}
          {...contactFields.email}
          placeholder="Email"
          isDisabled={form.isEmailLocked}
        />
        <ControlledFloatingLabelInput
          {...field}
          {...contactFields.phone}
          placeholder="Phone"
          required={form.isPhoneRequired}
        />
        {form.hasZip && (
          <ControlledFloatingLabelInput
            {...field}
            {...contactFields.zip}
            placeholder="Zip Code"
            maxLength={5}
          />
        )}
        <ControlledFloatingLabelInput
          {...field}
          {...contactFields.comments}
          placeholder="Comments"
          accessibilityLabel="Comments"
          multiLine
        />
      </View>
      <TapButton
        {...sendButton}
        disabled={form.isRefused || isResting}
        handlePress={() => void handleSubmit(onSubmitContact)()}
      />
    </View>
  );
};

const styles = StyleSheet.create({ fields: { marginTop: 20 } });
