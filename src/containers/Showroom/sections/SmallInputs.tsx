/*
 * Draws a gallery section with sample check boxes, code inputs, monthly payment lines and a bottom
 * toast. Local state drives three live samples: the first check box, the first code input and the
 * toast. The other check boxes and code inputs get fixed props, so using them changes nothing in
 * this component.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BoatMonthlyPayment } from '@/shared/components/boats/BoatMonthlyPayment';
import { BoatMonthlyPaymentNew } from '@/shared/components/boats/BoatMonthlyPaymentNew';
import { TapButton } from '@/shared/components/buttons/TapButton';
import { CheckBox } from '@/shared/components/inputs/CheckBox';
import { CodeInput } from '@/shared/components/inputs/CodeInput';
import { BottomToast } from '@/shared/components/messages/BottomToast';
import { legacyColors, spacing, ThemedText } from '@/theme';

import { GallerySection, Specimen } from '../Specimen';

/**
 * Both payment components get this same object, so a difference between the two lines comes from
 * the components and not from the data. The 180 months and 7.49% are repeated by hand in the
 * toast's text below, so a change here has to be made there too.
 */
const BOAT = {
  monthlyPayment: '$1,204',
  monthlyPaymentConditions: { termInMonths: 180, rateInPercentage: 7.49 },
};

export default function SmallInputs() {
  // Starts partly filled to show a code in progress. The second input is given all six digits and
  // an empty onChange, so its value stays complete.
  const [code, setCode] = useState('123');
  const [isTicked, setIsTicked] = useState(true);
  // The button sets this to true and the toast's onClose sets it back. Without that reset a second
  // press would set true over true, and nothing would be drawn again.
  const [isToastVisible, setIsToastVisible] = useState(false);

  return (
    <GallerySection title="Check box, code, payment line, bottom toast">
      <Specimen title="CheckBox: pressable, empty, disabled">
        <View style={styles.row}>
          <CheckBox enabled={isTicked} onToggle={() => setIsTicked(!isTicked)} id="Sail" />
          <CheckBox id="Power" />
          <CheckBox enabled disabled id="Paddle" />
        </View>
      </Specimen>
      <Specimen title="CodeInput: started, complete, four digits">
        <CodeInput value={code} onChange={setCode} />
        <CodeInput value="860427" onChange={() => {}} />
        <CodeInput value="" length={4} onChange={() => {}} />
      </Specimen>
      <Specimen title="BoatMonthlyPayment, older and newer">
        <BoatMonthlyPayment normalizedBoat={BOAT} />
        <BoatMonthlyPaymentNew normalizedBoat={BOAT} />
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
    </GallerySection>
  );
}

/**
 * The stage has a fixed height and hides its overflow, so toast content laid out inside it is cut
 * off at 90 instead of running over the rest of the section.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.lg },
  stage: { height: 90, overflow: 'hidden', backgroundColor: legacyColors.main },
  toast: { padding: spacing.s12, backgroundColor: legacyColors.dark },
});
