/*
 * Shows the location controls: a switch for the device's position, a zip code field and a distance
 * slider. The parent owns the values, and which controls appear follows from its props. The one
 * exception is the text in ZipBox, which is kept locally so that a parent may reject an incomplete
 * code without wiping what was typed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { icons } from '@/components/icons';
import { LabeledToggle } from '@/components/inputs/LabeledToggle';
import { SearchField } from '@/components/inputs/SearchField';
import { Title } from '@/components/texts/Title';
import type { LocationPermissionState } from '@/store/slices/app/types';
import { useStyles, type Theme } from '@/theme';
import { locationDenied, locationUnavailable } from '@/utils/prompts';

import { SingleValueSlider } from '../sliders/SliderSelector';
import type { SliderRange } from '../sliders/sliderState';

/**
 * Matches exactly five digits, so "3310" and "33101-1234" both fail. LocationControl uses the same
 * pattern to decide what to store, which keeps the slider and the stored value in agreement.
 */
export const ZIP_CODE = /^\d{5}$/;

interface Props {
  showLocationToggle?: boolean;
  useCurrentLocation?: boolean;
  toggleUseLocation: () => void;
  zip?: string;
  locationPermissions: Pick<LocationPermissionState, 'enabled' | 'available'>;
  /** Called with the typed text, even if it is not a complete zip code yet. */
  onChangeZipCode: (zip: string) => void;
  distance?: string;
  unitDistance: string;
  onChangeDistance: (range: SliderRange) => void;
  setLockedScroll?: (locked: boolean) => void;
  displayTitle?: boolean;
}

/**
 * Both are required here, since Location already turns a missing zip code into "".
 */
type ZipBoxProps = Required<Pick<Props, 'zip' | 'onChangeZipCode'>>;

/** Starts with the search's zip code and keeps the typed text, even while it is incomplete. */
const ZipBox = ({ zip, onChangeZipCode }: ZipBoxProps) => {
  const styles = useStyles(createStyles);
  // The prop is read only on mount. If the parent answers "3310" with "", the field still shows
  // "3310"; a fresh start needs a new mount, which happens when the switch hides the field and
  // shows it again.
  const [text, setText] = useState(zip);
  return (
    <SearchField
      testID="location_search_input"
      accessibilityLabel="Zip Code"
      placeholder="Enter Zip Code"
      value={text}
      autoCorrect={false}
      keyboardType="numeric"
      returnKeyType="done"
      maxLength={5}
      onChangeText={(typed) => {
        setText(typed);
        onChangeZipCode(typed);
      }}
      leftAccessory={<icons.SearchIcon size={16} />}
      style={styles.zip}
    />
  );
};

/** Ties a search to the device's position or to a zip code, and to a distance around it. */
export const Location = ({
  showLocationToggle = true,
  useCurrentLocation = true,
  toggleUseLocation,
  zip = '',
  locationPermissions,
  onChangeZipCode,
  distance = '',
  unitDistance,
  onChangeDistance,
  setLockedScroll,
  displayTitle = true,
}: Props) => {
  const styles = useStyles(createStyles);

  // Both permission checks come first, so a refused press changes nothing and only shows a prompt.
  // They apply in either direction. The zip code is emptied before the switch moves, so the field
  // opens empty when it next appears.
  const handleToggle = () => {
    if (!locationPermissions.enabled) return locationDenied();
    if (!locationPermissions.available) return locationUnavailable();
    onChangeZipCode('');
    toggleUseLocation();
  };

  // Without the switch the zip field is always present, even when the position is in use. The
  // slider needs a centre to measure from: either the position or a complete zip code. With the
  // position off, "3310" hides it and "33101" shows it.
  return (
    <View style={styles.block}>
      {displayTitle && <Title title="Location" />}
      {showLocationToggle && (
        <LabeledToggle
          label="Use current location"
          enabled={useCurrentLocation}
          onToggle={handleToggle}
          style={styles.toggle}
        />
      )}
      {(!useCurrentLocation || !showLocationToggle) && (
        <ZipBox zip={zip} onChangeZipCode={onChangeZipCode} />
      )}
      {(useCurrentLocation || ZIP_CODE.test(zip)) && (
        <SingleValueSlider
          name="distance"
          value={distance}
          min={5}
          max={1000}
          numberSteps={95}
          unit={unitDistance}
          onChange={onChangeDistance}
          setLockedScroll={setLockedScroll}
        />
      )}
    </View>
  );
};

const createStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    block: { alignSelf: 'stretch', gap: spacing.s12 },
    toggle: { marginTop: 0, paddingLeft: spacing.s12, paddingRight: spacing.s12 },
    zip: {
      height: 48,
      marginHorizontal: spacing.s12,
      borderWidth: 0,
      backgroundColor: colors.basic.surface.neutral,
    },
  });
