/*
 * Asks a question answered by typing, with the question's text as the label of an input bound to
 * the form. Any `answers` of the question are ignored here.
 */
import type { FieldValues } from 'react-hook-form';
import { View } from 'react-native';

import { ControlledInput } from '../inputs/ControlledInput';

import { questionStyles } from './questionStyles';
import type { QuestionProps } from './types';

/**
 * The surrounding block brings its own margin, so the input adds none.
 */
const NO_SPACE_BELOW = { marginBottom: 0 };

export const ControlledFreeTextQuestion = <Values extends FieldValues, Transformed = Values>({
  question,
  name,
  control,
}: QuestionProps<Values, Transformed>) => (
  <View style={questionStyles.block}>
    <ControlledInput
      name={name}
      control={control}
      label={question.question}
      labelStyle={questionStyles.question}
      wrapperStyle={NO_SPACE_BELOW}
      containerSpacing={0}
      placeholder=""
      testID="free-text-input"
    />
  </View>
);
