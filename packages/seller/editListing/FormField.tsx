/*
 * Turns a row description into a titled input bound to the form field of the same name. A row with
 * a `unit` goes to the number input, the rest to a select or a text input, according to `kind`.
 * Value, handlers and error props come from `useFormField`, so the row itself holds no state.
 */
import { useWatch } from 'react-hook-form';

import { Input } from '../inputs';
import type { FieldRow } from './fields';
import { NumberInput } from './NumberInput';
import {
  descriptionCharacterLimit,
  formatCharacterMetric,
  type EditListingFormValues,
} from './schema';
import { useFormField } from './useFormField';

export const LIMIT_HELP = `Limit ${formatCharacterMetric(descriptionCharacterLimit)} characters`;

/**
 * `maxLength` stops typing at the same limit the schema checks. These props are spread only for
 * `long` rows; spreading `false` for the others adds nothing.
 */
const LONG_TEXT = {
  multiline: true,
  numberOfLines: 8,
  maxLength: descriptionCharacterLimit,
  returnKeyType: 'default',
  returnKeyLabel: 'Enter',
} as const;

/**
 * Split on the presence of `unit`, the same test `FormField` makes at run time, so both must
 * change together.
 */
type NumberRow = Extract<FieldRow, { unit: string }>;
type WordRow = Exclude<FieldRow, NumberRow>;

const NumberField = ({ row }: { row: NumberRow }) => {
  const { value, onChange, onBlur, fieldProps } = useFormField(row.name);
  // Watched, so the label follows the form's unit; an empty string falls back to `row.unit` just
  // as undefined does.
  const unit = useWatch<EditListingFormValues, typeof row.unitField>({ name: row.unitField });
  return (
    <Input.Field title={row.title} {...fieldProps}>
      <NumberInput
        value={value}
        onChange={onChange as (value: number | null) => void}
        onBlur={onBlur}
        placeholder={row.placeholder}
        accessibilityLabel={row.title}
        unit={unit || row.unit}
        isPrice={row.kind === 'price'}
      />
    </Input.Field>
  );
};

const WordField = ({ row }: { row: WordRow }) => {
  // An unset field becomes an empty string, which keeps the input controlled.
  const { value = '', onChange, onBlur, fieldProps } = useFormField(row.name);
  const input = {
    value,
    onChangeText: onChange,
    placeholder: row.placeholder,
    accessibilityLabel: row.title,
  };
  const isLong = row.kind === 'long';
  return (
    <Input.Field title={row.title} helpText={isLong ? LIMIT_HELP : undefined} {...fieldProps}>
      {row.kind === 'select' ? (
        <Input.Select {...input} options={row.options} />
      ) : (
        <Input.Text
          {...input}
          {...(isLong && LONG_TEXT)}
          keyboardType={row.kind === 'digits' ? 'numeric' : undefined}
          onBlur={onBlur}
        />
      )}
    </Input.Field>
  );
};

/** A field of the form as its row describes it. */
export const FormField = ({ row }: { row: FieldRow }) =>
  'unit' in row ? <NumberField row={row} /> : <WordField row={row} />;
