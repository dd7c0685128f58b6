/*
 * Shows the text, form, tick, code, radio and toggle inputs in their states. Some samples are
 * live, tied to the state values at the top of the component or to a small react-hook-form; the
 * others get fixed values with an empty handler or none, which holds them in the state they are
 * meant to show. Samples that share a state value change together.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { TapButton } from '@/components/buttons/TapButton';
import { CheckBox } from '@/components/inputs/CheckBox';
import { CodeInput } from '@/components/inputs/CodeInput';
import { ControlledFloatingLabelInput } from '@/components/inputs/ControlledFloatingLabelInput';
import { ControlledInput } from '@/components/inputs/ControlledInput';
import { FloatingLabelInput } from '@/components/inputs/FloatingLabelInput';
import { Input } from '@/components/inputs/Input';
import { LabeledRadioBox } from '@/components/inputs/LabeledRadioBox';
import { LabeledToggle } from '@/components/inputs/LabeledToggle';
import { SwitchToggle } from '@/components/inputs/SwitchToggle';
import { spacing } from '@/theme';

import { Section, Specimen } from '../Specimen';

export default function Inputs() {
  // Shared by the first Input and the first FloatingLabelInput, so a text typed into one also
  // appears in the other.
  const [text, setText] = useState('');
  // Starts partly filled, with three digits against the six of the complete sample next to it. The
  // last sample is the one that passes a length, 4, and it stays empty because its handler drops
  // the input.
  const [code, setCode] = useState('123');
  // Drives the Sail box alone. Power has neither a value nor a handler, and Paddle is fixed as
  // ticked and disabled.
  const [isTicked, setIsTicked] = useState(true);
  // Holds the label of the chosen radio box. A box is on when its label equals this text, so
  // picking "Length" turns "Price" off without further code. The labels must differ, as they are
  // also the React keys.
  const [sort, setSort] = useState('Price');
  // One flag behind two pairs of switches: the first of each pair shows it, the second its
  // opposite. Flipping any of the four therefore moves all of them, and both positions are always
  // in view.
  const [isOn, setOn] = useState(true);
  // The keys must match the name props of the two controlled inputs below, which are tied to the
  // form through control. The empty defaults give both fields a defined value from the first
  // render. Submit goes through handleSubmit, which runs the form's validation and then a callback
  // that does nothing, so the entries go nowhere.
  const { control, handleSubmit } = useForm({ defaultValues: { email: '', phone: '' } });

  return (
    <Section title="Inputs">
      <Specimen title="Input">
        <Input label="First Name" value={text} onChangeText={setText} placeholder="Your name" />
        <Input
          label="Email"
          required
          value="someone@"
          valid={false}
          isTouched
          showInlineError
          error="Please enter a valid email address."
        />
        <Input label="Zip Code" isDisabled value="33101" />
        <Input
          label="Comments"
          multiline
          value="Is the boat still for sale? I would like to see it next weekend."
        />
      </Specimen>
      <Specimen title="FloatingLabelInput">
        <FloatingLabelInput
          floatingPlaceholder
          placeholder="First Name"
          isMandatory
          value={text}
          onChangeText={setText}
        />
        <FloatingLabelInput
          floatingPlaceholder
          placeholder="Last Name"
          isMandatory
          value="Hopper"
        />
        <FloatingLabelInput
          floatingPlaceholder
          placeholder="Email"
          value="grace"
          hasError
          errorMessage="Please enter a valid email address."
        />
        <FloatingLabelInput
          floatingPlaceholder
          placeholder="Zip Code"
          value="33101"
          editable={false}
        />
        <FloatingLabelInput
          floatingPlaceholder
          multiLine
          placeholder="Message"
          value="Is the boat still for sale?"
        />
        <FloatingLabelInput placeholder="Native placeholder" />
      </Specimen>
      <Specimen title="In a form">
        <ControlledInput control={control} name="email" label="Email" />
        <ControlledFloatingLabelInput
          control={control}
          name="phone"
          placeholder="Phone"
          keyboardType="phone-pad"
        />
        <TapButton text="Submit" handlePress={handleSubmit(() => undefined)} />
      </Specimen>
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
      <Specimen title="LabeledRadioBox">
        {['Price', 'Length', 'Recently Updated'].map((label) => (
          <LabeledRadioBox
            key={label}
            label={label}
            enabled={sort === label}
            onToggle={() => setSort(label)}
          />
        ))}
      </Specimen>
      <Specimen title="LabeledToggle, SwitchToggle">
        <View style={{ gap: 24, paddingTop: 10 }}>
          <LabeledToggle label="Recent Price Drop" enabled={isOn} onToggle={() => setOn(!isOn)} />
          <LabeledToggle label="Includes Warranty" enabled={!isOn} onToggle={() => setOn(!isOn)} />
        </View>
        <View style={{ flexDirection: 'row', gap: 16 }}>
          <SwitchToggle switchOn={isOn} onPress={() => setOn(!isOn)} />
          <SwitchToggle switchOn={!isOn} onPress={() => setOn(!isOn)} />
        </View>
      </Specimen>
    </Section>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.lg },
});
