import { StyleSheet, View } from 'react-native';

import { Button } from '@/shared/components/buttons/Button';
import { TapButton } from '@/shared/components/buttons/TapButton';
import { BUTTONS_VARIANTS } from '@/shared/components/buttons/tapButtonVariants';
import { DecorativeText } from '@/shared/components/texts/DecorativeText';
import { legacyColors, spacing } from '@/theme';

import { GallerySection, Specimen } from '../Specimen';

const OLDER = ['primary', 'secondary'] as const;

export default function Buttons() {
  return (
    <GallerySection title="Buttons">
      {Object.values(BUTTONS_VARIANTS).map((variant) => (
        <Specimen key={variant} title={`TapButton ${variant}: default, disabled, loading`}>
          <TapButton text="Apply" variant={variant} />
          <View style={styles.row}>
            <TapButton text="Apply" variant={variant} disabled style={styles.half} />
            <TapButton text="Apply" variant={variant} isLoading style={styles.half} />
          </View>
        </Specimen>
      ))}
      <Specimen title="TapButton with a long text">
        <TapButton text="Send my request for more pictures to the seller of this boat" />
      </Specimen>
      {OLDER.map((variant) => (
        <Specimen key={variant} title={`Button ${variant}: default, disabled, loading`}>
          <Button text="Request more pictures" variant={variant} />
          <View style={styles.row}>
            <Button text="Done" variant={variant} disabled style={styles.half} />
            <Button text="Done" variant={variant} showActivityLoader style={styles.half} />
          </View>
        </Specimen>
      ))}
      <Specimen title="DecorativeText: default, coloured, smaller">
        <DecorativeText>Find your next boat</DecorativeText>
        <DecorativeText color={legacyColors.accent}>Find your next boat</DecorativeText>
        <DecorativeText size="12px">Find your next boat</DecorativeText>
      </Specimen>
    </GallerySection>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.sm },
  half: { flex: 1 },
});
