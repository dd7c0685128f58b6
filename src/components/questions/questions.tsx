/*
 * Binds questions to a form of react-hook-form, which owns the values; nothing is kept here. The
 * two choice questions differ in layout and in their answers and share one component, which
 * compares the field's value with each answer's text and writes the text of a pressed answer back.
 * The free-text question leaves the binding to the shared input and adds the look of a question.
 */
import { useController, type FieldValues } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { legacyColors } from '@/theme';

import { ControlledInput, type FieldBinding } from '../inputs/ControlledInput';
import { Text } from '../texts/Text';
import { QuestionOption } from './QuestionOption';

interface Question {
  question: string;
  /**
   * In a choice question each text is label, stored value and React key at once, so the texts must
   * differ: two equal ones would both appear chosen.
   */
  answers?: readonly string[];
}

/**
 * Picked from the text input's own binding type, so that every kind of question here takes the
 * same name and control.
 */
type QuestionProps<Values extends FieldValues, Transformed> = Pick<
  FieldBinding<Values, Transformed>,
  'name' | 'control'
> & { question: Question };

const questionStyles = StyleSheet.create({
  block: { marginBottom: 32 },
  question: {
    marginBottom: 16,
    color: legacyColors.color.darkText,
    fontSize: 16,
    fontWeight: '600',
    lineHeight: 24,
  },
  row: { flexDirection: 'row', gap: 12 },
  column: { gap: 12 },
});

type Props<Values extends FieldValues, Transformed> = QuestionProps<Values, Transformed> & {
  answers: readonly string[];
  /** Options of equal width side by side, or one below the other. */
  layout: 'row' | 'column';
};

/** A question whose field holds the text of the chosen answer. */
const ChoiceQuestion = <Values extends FieldValues, Transformed>({
  question,
  name,
  control,
  answers,
  layout,
}: Props<Values, Transformed>) => {
  // A value that matches no answer, such as undefined, leaves all options unchecked.
  const { field } = useController({ name, control });
  // Options in a row have a border and share the width; those in a column are plain and as wide as
  // their text.
  const isRow = layout === 'row';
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

/**
 * Without answers this draws the question above an empty group; there is no fallback here.
 */
export const ControlledSingleChoiceQuestion = <Values extends FieldValues, Transformed = Values>(
  props: QuestionProps<Values, Transformed>,
) => <ChoiceQuestion {...props} layout="column" answers={props.question.answers ?? []} />;

const DEFAULT_BOOLEAN_QUESTION_ANSWERS = ['Yes', 'No'] as const;

export const ControlledBooleanQuestion = <Values extends FieldValues, Transformed = Values>(
  props: QuestionProps<Values, Transformed>,
) => {
  const { answers } = props.question;
  // Testing the length makes an empty list fall back to the default answers as well, which a test
  // for undefined alone would not.
  return (
    <ChoiceQuestion
      {...props}
      layout="row"
      answers={answers?.length ? answers : DEFAULT_BOOLEAN_QUESTION_ANSWERS}
    />
  );
};

/**
 * The block around the input already leaves 32 points below, so the input's wrapper must not add
 * to them.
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
