/*
 * Renders a yes/no, a single-choice and a free-text question bound to one react-hook-form
 * instance. The shared control links each question to its field by name, so the answers live in
 * the form and not in component state.
 */
import { useForm } from 'react-hook-form';

import {
  ControlledBooleanQuestion,
  ControlledFreeTextQuestion,
  ControlledSingleChoiceQuestion,
} from '@/components/questions/questions';

import { Section, Specimen } from '../Specimen';

export default function Questions() {
  // The keys must match the name props below, because react-hook-form looks up initial values by
  // name. The boolean question starts out answered with 'Yes'.
  const { control } = useForm({ defaultValues: { ready: 'Yes', when: '', note: '' } });

  return (
    <Section title="Questions">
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
    </Section>
  );
}
