/*
 * Shows the possible answers to one onboarding step, as one button per option or, where the step
 * has no options, as the ZIP input. Both ways end in the same select, which stores the answer and
 * then moves on.
 */
import { StyleSheet, View } from 'react-native';

import { TapButton } from '@/components/buttons/TapButton';
import { useAppSelector } from '@/store/hooks';
import type { OnboardingAnswers } from '@/store/slices/app';

import { OnboardingLocation } from './OnboardingLocation';
import type { OnboardingStep } from './steps';

interface Props {
  step: OnboardingStep;
  handleUpdateOptions: (answers: Partial<OnboardingAnswers>) => void;
  /** Goes on to the next step. */
  onButtonPress: () => void;
}

/** What the user answers a question with. */
export const OnboardingOptions = ({
  step: { sectionKey, options },
  handleUpdateOptions,
  onButtonPress,
}: Props) => {
  // Read from the store, so a user who comes back to a step finds the earlier answer highlighted
  // or filled in.
  const selectedOption = useAppSelector(({ app }) => app.onboarding[sectionKey]);
  const select = (answer: string) => {
    // The computed key makes a partial update: "Yes" on the first step becomes { boatOwnership:
    // 'Yes' } and names no other answer.
    handleUpdateOptions({ [sectionKey]: answer });
    onButtonPress();
  };

  if (options.length === 0) {
    return <OnboardingLocation currentZipCode={selectedOption} handleInputChange={select} />;
  }
  return (
    <View style={styles.options}>
      {options.map((option) => (
        <TapButton
          key={option}
          text={option}
          testID={`onboarding_option_${option}`}
          variant={option === selectedOption ? 'primary' : 'secondary'}
          handlePress={() => select(option)}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ options: { gap: 16 } });
