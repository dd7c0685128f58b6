/*
 * Lets the user answer with a ZIP, either typed or filled in from the position of the device. The
 * hook owns the digits being edited; the parent hears of them only on submit, from the keyboard or
 * the button. Both ways are open only while the hook finds the ZIP complete.
 */
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';

import { TapButton } from '@/components/buttons/TapButton';
import { icons } from '@/components/icons';
import { LoginTextInput } from '@/components/inputs/LoginTextInput';
import { Text } from '@/components/texts/Text';
import { legacyColors } from '@/theme';

import { useOnboardingLocation } from './useOnboardingLocation';

interface UseYourLocationButtonProps {
  isLocating: boolean;
  onPress: () => void;
}

/**
 * Disabled while locating, so that a second press cannot start another lookup beside the first.
 * The spinner has the size of the icon it replaces, which keeps the label in place.
 */
const UseYourLocationButton = ({ isLocating, onPress }: UseYourLocationButtonProps) => (
  <TouchableOpacity
    testID="use_my_location_button"
    accessibilityRole="button"
    disabled={isLocating}
    onPress={onPress}
    style={styles.useLocation}
  >
    {isLocating ? (
      <ActivityIndicator size={20} color={legacyColors.color.secondary} />
    ) : (
      <icons.LocationIcon width={20} height={20} />
    )}
    <Text style={styles.useLocationText}>Use My Location</Text>
  </TouchableOpacity>
);

interface Props {
  currentZipCode: string;
  handleInputChange: (zip: string) => void;
}

export const OnboardingLocation = ({ currentZipCode, handleInputChange }: Props) => {
  // The prop only seeds the state of the hook, so a later change of currentZipCode does not
  // replace what is in the field.
  const {
    currentLocation,
    currentZip,
    isLocating,
    isSubmitButtonVisible,
    formatZipCode,
    onUseMyLocation,
  } = useOnboardingLocation(currentZipCode);
  const submit = () => handleInputChange(currentZip);

  return (
    <View>
      <Text style={styles.place}>{currentLocation}</Text>
      <LoginTextInput
        testID="onboarding_zip_location_input"
        accessibilityLabel="ZIP"
        placeholder="Enter ZIP"
        placeholderTextColor="grey"
        keyboardType="number-pad"
        autoComplete="postal-code"
        maxLength={5}
        value={currentZip}
        onChangeText={formatZipCode}
        onSubmitEditing={isSubmitButtonVisible ? submit : undefined}
      />
      <UseYourLocationButton isLocating={isLocating} onPress={onUseMyLocation} />
      {isSubmitButtonVisible && (
        <TapButton
          text="Submit"
          testID="onboarding_zip_location_submit_button"
          handlePress={submit}
        />
      )}
    </View>
  );
};

/**
 * The minimum height of place equals its line height, so the input below does not jump when the
 * name of the place appears or goes away.
 */
const styles = StyleSheet.create({
  place: { minHeight: 24, fontSize: 16, lineHeight: 24, textAlign: 'center' },
  useLocation: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 48,
    marginVertical: 24,
  },
  useLocationText: { color: legacyColors.color.secondary, fontSize: 16, fontWeight: '500' },
});
