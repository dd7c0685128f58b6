/*
 * Lays out the profile's inputs in two titled groups and binds each to the caller's form by its
 * `name`. It holds no values and does no validation of its own: the form behind `control` does
 * both, and the type of `control` limits the names to the fields of the profile.
 */
import type { Control } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { ControlledInput } from '@/components/inputs/ControlledInput';
import { Title } from '@/components/texts/Title';
import { phoneFormatter, phoneParser } from '@/utils/contactDetails';

import { zipCodeParser, type ProfileFormValues } from './profileFields';

/**
 * The email is shown but cannot be edited here. Phone has a formatter and a parser, while the zip
 * code has only a parser, with its length capped at 5. The numeric keyboard limits the keys
 * offered but not what is pasted, so it does not replace the parsers. `required` is set on the
 * input alone; whether a save is accepted is up to the form's resolver, so the two should agree.
 */
export const ProfileInputs = ({ control }: { control: Control<ProfileFormValues> }) => (
  <>
    <Title title="My Info" />
    <View style={styles.fields}>
      <ControlledInput
        control={control}
        name="firstname"
        label="First Name"
        placeholder="First Name"
        required
        testID="first_name_input"
      />
      <ControlledInput
        control={control}
        name="lastname"
        label="Last Name"
        placeholder="Last Name"
        required
        testID="last_name_input"
      />
      <ControlledInput
        control={control}
        name="email"
        label="Email"
        placeholder="Email"
        required
        isDisabled
        testID="email_input"
      />
      <ControlledInput
        control={control}
        name="phone"
        label="Phone"
        placeholder="NNN-NNN-NNNN"
        keyboardType="numeric"
        formatter={phoneFormatter}
        parser={phoneParser}
      />
    </View>
    <Title title="Location" />
    <View style={styles.fields}>
      <ControlledInput
        control={control}
        name="street"
        label="Address 1"
        placeholder="Street Address"
      />
      <ControlledInput
        control={control}
        name="street2"
        label="Address 2"
        placeholder="Street Address 2"
      />
      <View style={styles.row}>
        <View style={styles.half}>
          <ControlledInput control={control} name="city" label="City" placeholder="City" />
        </View>
        <View style={styles.half}>
          <ControlledInput control={control} name="state" label="State" placeholder="State" />
        </View>
      </View>
      <ControlledInput
        control={control}
        name="zip"
        label="Zip Code"
        placeholder="Zip Code (5 digits)"
        required
        keyboardType="numeric"
        maxLength={5}
        parser={zipCodeParser}
        testID="zip_code_input"
      />
    </View>
  </>
);

/**
 * City and state share their row equally: a row 312 wide less the gap of 12 leaves 150 for each.
 */
const styles = StyleSheet.create({
  fields: { gap: 12, paddingHorizontal: 12, paddingVertical: 16 },
  row: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
});
