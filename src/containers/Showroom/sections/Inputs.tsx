import { useState } from 'react';
import { useForm } from 'react-hook-form';

import { TapButton } from '@/shared/components/buttons/TapButton';
import { ControlledFloatingLabelInput } from '@/shared/components/inputs/ControlledFloatingLabelInput';
import { ControlledInput } from '@/shared/components/inputs/ControlledInput';
import { FloatingLabelInput } from '@/shared/components/inputs/FloatingLabelInput';
import { Input } from '@/shared/components/inputs/Input';
import {
  ControlledBooleanQuestion,
  ControlledFreeTextQuestion,
  ControlledSingleChoiceQuestion,
} from '@/shared/components/questions/questions';

import { GallerySection, Specimen } from '../Specimen';

export default function Inputs() {
  const [text, setText] = useState('');
  const { control, handleSubmit } = useForm({
    defaultValues: { ready: 'Yes', when: '', note: '', email: '', phone: '' },
  });

  return (
    <GallerySection title="Inputs">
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
      <Specimen title="Questions">
        <ControlledBooleanQuestion
          control={control}
          name="ready"
          question={{ question: 'Are you ready to buy within the next three months?' }}
        />
        <ControlledSingleChoiceQuestion
          control={control}
          name="when"
          question={{
            question: 'When do you plan to buy?',
            answers: [
              'As soon as possible',
              'This year',
              'I am only looking around and will decide when the right boat turns up',
            ],
          }}
        />
        <ControlledFreeTextQuestion
          control={control}
          name="note"
          question={{ question: 'Anything else the seller should know?' }}
        />
      </Specimen>
    </GallerySection>
  );
}
