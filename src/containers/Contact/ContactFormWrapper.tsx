/*
 * Joins a contact form with its header, its notices and the sending of the lead. A remote flag
 * picks the newer or the older form, and both get the same set of props. `useLeadSubmission`
 * provides the submit handler and a progress value, which in turn blocks the button, covers the
 * form or shows that the message has gone out. The whole is laid out either as a scrolling page or
 * as a plain section of another page.
 */
import { Fragment, useRef, type ComponentRef } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/texts/Text';
import { AboveKeyboard } from '@/platform/keyboard';
import { useAppSelector, useIsGuest } from '@/store/hooks';
import { legacyColors, typography } from '@/theme';
import type { BoatDetailsApiRecord } from '@/utils/boats/types';
import { useNewContactFormFlag } from '@/utils/remoteConfig';

import { BrokerDealerForm } from './BrokerDealerForm';
import { ContactForm } from './ContactForm';
import { ContactHeader } from './ContactHeader';
import { useLeadSubmission } from './useLeadSubmission';

/** Below the last line of the form: to the keyboard, or to the end of the page. */
const KEYBOARD_OFFSET = 50;
const BOTTOM_PADDING = 20;

/**
 * Taken from the hook's own parameter, so that the props left over after destructuring can go to
 * it as they are; an option added there becomes a prop here.
 */
type LeadOptions = Parameters<typeof useLeadSubmission>[0];

export interface ContactFormWrapperProps extends LeadOptions {
  /**
   * Makes the phone number compulsory when its `phoneValidation` is true.
   */
  leadValidation?: BoatDetailsApiRecord['leadValidation'];
  /** A page of its own, with a close button; otherwise a part of the boat's page. */
  withClose?: boolean;
  /**
   * Gives the header its close button, though only together with `withClose`.
   */
  handleOnBack?: () => void;
  /**
   * Reaches the newer form only; the older one starts without a comment.
   */
  contactFormPreFilledComment?: string;
  onDealerCardPhonePress?: () => void;
  /** The seller is reached by text message too. */
  smsOptIn?: boolean;
  /** The boat's details, which the lead needs, are still loading. */
  isWaiting?: boolean;
}

/** The form that writes to the seller of a boat. */
export const ContactFormWrapper = ({
  leadValidation,
  withClose = true,
  handleOnBack,
  contactFormPreFilledComment,
  onDealerCardPhonePress,
  smsOptIn,
  isWaiting = false,
  ...lead
}: ContactFormWrapperProps) => {
  const { imtId, oemDetails } = lead;
  const { isNewContactFormEnabled } = useNewContactFormFlag();
  const isKeyboardShowing = useAppSelector(({ app }) => app.keyboardShowing);
  const isGuestUser = useIsGuest();
  // `progress` is undefined while nothing is under way. 'sending' puts the cover over the form,
  // 'sent' shows the notice, and either value disables the button.
  const { progress, onSubmitContact } = useLeadSubmission(lead);

  // Goes to both forms alike, so switching the flag changes the fields and their rules but not how
  // a lead is sent.
  const form = {
    onSubmitContact,
    keyboard: isKeyboardShowing ? KEYBOARD_OFFSET : BOTTOM_PADDING,
    leadValidation,
    oemDetails,
    isGuestUser,
    isResting: isWaiting || progress !== undefined,
    imtId,
  };
  // The header loses its bottom border with the newer form when there is no way back to offer.
  const isPlain = isNewContactFormEnabled && !handleOnBack;
  // Set only when `withClose` renders the `ScrollView`. As a section of the boat's page the ref
  // stays null, and a refused form then scrolls nothing.
  const page = useRef<ComponentRef<typeof ScrollView>>(null);

  // The key starts the form anew when a guest signs in, with the account's name, e-mail and phone.
  const content = (
    <Fragment key={isGuestUser ? 'guest' : 'account'}>
      {isNewContactFormEnabled ? (
        <BrokerDealerForm
          {...form}
          contactFormPreFilledComment={contactFormPreFilledComment}
          onDealerCardPhonePress={onDealerCardPhonePress}
        />
      ) : (
        <ContactForm {...form} onRefuse={() => page.current?.scrollTo({ y: 0, animated: false })} />
      )}
      {progress === 'sent' && (
        <Text testID="contact_form_sent_notice" style={styles.notice}>
          This message has been sent. To send another one, change it.
        </Text>
      )}
      {isWaiting && (
        <Text style={styles.notice}>
          You can send this as soon as the boat’s details have loaded.
        </Text>
      )}
      {smsOptIn && (
        <Text testID="contact_form_sms_email_notice" style={styles.notice}>
          This will be sent to the seller by SMS & Email
        </Text>
      )}
    </Fragment>
  );

  // With 'handled', a press on the send button counts while the keyboard is open, rather than only
  // closing it. The cover is the last child and fills this view, so it lies over header and form;
  // in a section it covers that section and not the page around it.
  return (
    <View style={withClose && styles.page}>
      <ContactHeader
        title="Contact Seller"
        onBack={withClose ? handleOnBack : undefined}
        style={isPlain && styles.plain}
        titleStyle={isNewContactFormEnabled && typography.sectionTitle}
      />
      {withClose ? (
        <AboveKeyboard style={styles.page}>
          <ScrollView
            ref={page}
            testID="contact_view"
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.inset}
          >
            {content}
          </ScrollView>
        </AboveKeyboard>
      ) : (
        <View testID="contact_view">{content}</View>
      )}
      {progress === 'sending' && (
        <View testID="loading_indicator" style={styles.cover}>
          <ActivityIndicator size="large" color={legacyColors.color.white} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  inset: { paddingHorizontal: 14 },
  plain: { borderBottomWidth: 0 },
  notice: { marginBottom: 20, fontSize: 12, textAlign: 'center' },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: legacyColors.transparentModalBackground,
  },
});
