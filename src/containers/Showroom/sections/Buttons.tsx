/*
 * Shows the button components in their states, with handlers that do nothing or none at all. The
 * TapButton specimens are generated from BUTTONS_VARIANTS, so a variant added there appears here
 * by itself, while the variants of the older Button are listed by hand in OLDER. Single samples
 * follow for a long text, the filter button's counts and the footer bar.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { FilterButton } from '@/components/buttons/FilterButton';
import { FooterButtonBar } from '@/components/buttons/FooterButtonBar';
import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { TapButton } from '@/components/buttons/TapButton';
import { BUTTONS_VARIANTS } from '@/components/buttons/tapButtonVariants';
import { spacing } from '@/theme';

import { Section, Specimen } from '../Specimen';

/**
 * Passed where a sample gets an onPress, so that a tap has no effect on the page.
 */
const nothing = () => undefined;
/**
 * Without "as const" the entries would widen to string and no longer fit a variant prop that
 * accepts known names.
 */
const OLDER = ['primary', 'secondary'] as const;
/**
 * No active filter, a one-digit and a two-digit count. Each of the three FilterButton variants is
 * drawn with each count, nine buttons in all; the counts are also React keys and must differ.
 */
const COUNTS = [0, 3, 12];

export default function Buttons() {
  return (
    <Section title="Buttons">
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

      <Specimen title="SecondaryButton">
        <SecondaryButton text="Forgot Password" onPress={nothing} />
      </Specimen>
      <Specimen title="FilterButton: default, chip, nlp">
        {(['default', 'chip', 'nlp'] as const).map((variant) => (
          <View key={variant} style={{ flexDirection: 'row', gap: 24, height: 44 }}>
            {COUNTS.map((count) => (
              <FilterButton
                key={count}
                size={variant === 'chip' ? 16 : 40}
                variant={variant}
                activeFiltersCount={count}
                onPress={nothing}
              />
            ))}
          </View>
        ))}
      </Specimen>
      <Specimen title="FooterButtonBar">
        <View style={{ gap: 16, marginHorizontal: -16 }}>
          <FooterButtonBar
            buttonList={[{ text: 'Cancel', variant: 'secondary' }, { text: 'Show 1,204 Boats' }]}
          />
          <FooterButtonBar
            isShadowed={false}
            buttonList={[
              { text: 'Save Search', variant: 'tertiary' },
              { text: 'Apply', disabled: true },
            ]}
          />
        </View>
      </Specimen>
    </Section>
  );
}

/**
 * Two buttons with half share a row equally, whatever the length of their texts, so the disabled
 * and the loading state line up.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.sm },
  half: { flex: 1 },
});
