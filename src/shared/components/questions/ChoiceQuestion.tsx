/*
 * Draws a question with one option per answer and binds them to a form field. A press writes the
 * answer's text into the field, and the option whose text equals the field value shows as
 * selected, so the form holds the only state.
 */
import { useController, type FieldValues } from 'react-hook-form';
import { View } from 'react-native';

import { Text } from '../texts/Text';
import { QuestionOption } from './QuestionOption';
import { questionStyles } from './questionStyles';
import type { QuestionProps } from './types';

/**
 * The layout names double as keys of `questionStyles`, so both must be renamed together.
 */
type Props<Values extends FieldValues, Transformed> = QuestionProps<Values, Transformed> & {
  answers: readonly string[];
  /** Options of equal width side by side, or one below the other. */
  layout: 'row' | 'column';
};

/** A question whose field holds the text of the chosen answer. */
export const ChoiceQuestion = <Values extends FieldValues, Transformed>({
  question,
  name,
  control,
  answers,
  layout,
}: Props<Values, Transformed>) => {
  // `name` must be a field of the form behind `control`. Until its value equals an answer, no
  // option is selected.
  const { field } = useController({ name, control });
  const isRow = layout === 'row';
  // Answers serve as React keys and as values, so they must differ from one another.
  return (
    <View style={questionStyles.block}>
      <Text style={questionStyles.question}>{question.question}</Text>
      <View role="radiogroup" style={questionStyles[layout]}>
        {answers.map((answer) => (
          <QuestionOption
            key={answer}
            answer={answer}
            isSelected={field.value === answer}
            onPress={() => field.onChange(answer)}
            showBorder={isRow}
            useFlexSize={isRow}
          />
        ))}
      </View>
    </View>
  );
};
