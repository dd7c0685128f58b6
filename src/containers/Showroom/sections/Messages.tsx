/*
 * Renders a gallery of feedback components: toasts, inline errors, status lines, a loading overlay
 * and an error modal. Static samples show the message components directly, while buttons drive the
 * ones that appear on demand. Two routes are used for that: BottomToast and Loading follow boolean
 * state held here, whereas the toast host is reached through showToast, which gets just a type and
 * a text and no reference to the mounted host.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TapButton } from '@/components/buttons/TapButton';
import { BottomToast } from '@/components/messages/BottomToast';
import { ErrorButton } from '@/components/messages/ErrorButton';
import { ErrorModal } from '@/components/messages/ErrorModal';
import { Errors } from '@/components/messages/Errors';
import {
  GenericErrorMessage,
  GenericInfoMessage,
  GenericSuccessMessage,
} from '@/components/messages/genericMessages';
import { Loading } from '@/components/messages/Loading';
import { StatusMessage } from '@/components/messages/StatusMessage';
import { ToastWithConfig } from '@/components/messages/ToastWithConfig';
import { showToast, TOAST_MESSAGES } from '@/lib/toast';
import { legacyColors, spacing, ThemedText } from '@/theme';

import { Section, Specimen } from '../Specimen';

const nothing = () => undefined;
/**
 * One overlong text shared by the toast, Errors and StatusMessage samples, so wrapping can be
 * compared across them. Shortening it to a single line would take away what those samples show.
 */
const LONG =
  'Error updating listing. Photo upload failed – check connection or try again, and keep the app open until every picture has arrived.';

/**
 * Among the Errors samples, the last one omits the show prop; it covers the hidden case and should
 * leave no visible message.
 */
export default function Messages() {
  // Set to true by the button and back to false by BottomToast's onClose, so the toast can be
  // opened again after it closes.
  const [isToastVisible, setIsToastVisible] = useState(false);
  const [isLoading, setIsLoading] = useState(false);

  // ToastWithConfig is mounted in the same 260-high bordered box as the button that triggers it,
  // which keeps the trigger and the host together in the gallery.
  return (
    <Section title="Messages">
      <Specimen title="Toasts">
        <View style={{ gap: 16 }}>
          <GenericSuccessMessage message={TOAST_MESSAGES.PROFILE.SUCCESS} />
          <GenericInfoMessage message="Your search is saved on this phone." />
          <GenericErrorMessage message={TOAST_MESSAGES.DEALER.ERROR} />
          <GenericErrorMessage message={LONG} />
        </View>
      </Specimen>
      <Specimen title="Toast host">
        <View style={{ height: 260, borderWidth: 1, borderColor: '#E0E0E0' }}>
          <TapButton
            text="Show two toasts"
            handlePress={() => {
              // Both toasts are requested in one handler with no wait between them, success first
              // and the long error second, to show what happens when a toast arrives right behind
              // another. Swapping or delaying the calls would change the case being shown.
              showToast({ type: 'GENERIC_SUCCESS', text1: TOAST_MESSAGES.PROFILE.SUCCESS });
              showToast({ type: 'GENERIC_ERROR', text1: LONG });
            }}
          />
          <ToastWithConfig />
        </View>
      </Specimen>
      <Specimen title="BottomToast">
        <TapButton text="Show the toast" handlePress={() => setIsToastVisible(true)} />
        <View style={styles.stage}>
          <BottomToast isVisible={isToastVisible} onClose={() => setIsToastVisible(false)}>
            <View style={styles.toast}>
              <ThemedText variant="smallDefault" color={legacyColors.card}>
                Estimated monthly payment based on a 180-month loan at 7.49% APR.
              </ThemedText>
            </View>
          </BottomToast>
        </View>
      </Specimen>
      <Specimen title="ErrorButton">
        <ErrorButton
          message="Trouble Loading More Boats."
          actionText="Try Again?"
          handlePress={nothing}
        />
      </Specimen>
      <Specimen title="Errors: default, tinted, long, hidden">
        <Errors show message="Please enter a valid email address." />
        <Errors show message="Tinted black" imageTintColor="black" />
        <Errors show message={LONG} />
        <Errors message="Never seen" />
      </Specimen>
      <Specimen title="StatusMessage">
        <StatusMessage show message="At least 8 characters" />
        <StatusMessage show error message="Incorrect username or password." />
        <StatusMessage show error message={LONG} />
      </Specimen>
      <Specimen title="Over the whole screen: Loading, ErrorModal">
        <TapButton text="Loading" handlePress={() => setIsLoading(true)} />
        <Loading appInitialized show={isLoading} />
        <ErrorModal
          isSuccess={false}
          header="Oh no!"
          message="That did not work."
          buttonText="Close"
          closeFunc={nothing}
        />
      </Specimen>
    </Section>
  );
}

/**
 * The stage is 90 high and hides its overflow, so whatever part of BottomToast lies outside that
 * box is clipped instead of covering the neighbouring samples.
 */
const styles = StyleSheet.create({
  stage: { height: 90, overflow: 'hidden', backgroundColor: legacyColors.main },
  toast: { padding: spacing.s12, backgroundColor: legacyColors.dark },
});
