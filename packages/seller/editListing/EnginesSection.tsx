/*
 * Edits the form's list of engines as one value: a row never writes its own field, but hands a
 * complete updated engine to the section, which builds a new array and passes it to the form. The
 * rows are driven by the form's value, and their errors are looked up by the same index. Adding,
 * removing and typing all go through `change`, so the field is also marked as blurred each time.
 * Only the count of removals is kept here, as part of the row keys.
 */
import { useState } from 'react';
import { useFormState } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { Input } from '../inputs';
import { Button } from '../kit/Button';
import { Text } from '../kit/Text';
import { useOnceAPlace } from '../kit/useOnceAPlace';
import { primaryTheme } from '../theme';
import { NumberInput } from './NumberInput';
import { engineTypeOptions, fuelTypeOptions } from './options';
import type { EditListingEngine, EditListingFormValues } from './schema';
import { useFormField } from './useFormField';

const { colors, sizes } = primaryTheme;
const { spacing } = sizes;

/**
 * `as const` keeps each name a literal, so `engine[name]` is typed as text. A row that has
 * `options` becomes a select, any other a text input.
 */
const FIELDS = [
  {
    name: 'engineType',
    title: 'Engine Type',
    placeholder: 'Select engine type',
    options: engineTypeOptions,
  },
  {
    name: 'fuelType',
    title: 'Fuel Type',
    placeholder: 'Select fuel type',
    options: fuelTypeOptions,
  },
  { name: 'engineMake', title: 'Engine Make', placeholder: 'Enter engine make' },
  { name: 'engineModel', title: 'Engine Model', placeholder: 'Enter engine model' },
] as const;

/**
 * Hours are labelled with a fixed "hrs"; horsepower takes the engine's own `powerUnit`, and "hp"
 * when that is empty or absent.
 */
const NUMBERS = [
  { name: 'totalHorsepower', title: 'Total Horsepower', placeholder: 'Enter horsepower' },
  { name: 'engineHours', title: 'Engine Hours', placeholder: 'Enter engine hours' },
] as const;

/**
 * Messages for one engine, keyed by its fields; the section picks them from the form's errors by
 * the engine's index.
 */
type Errors = Partial<Record<keyof EditListingEngine, { message?: string }>>;

interface Props {
  engine: EditListingEngine;
  number: number;
  errors?: Errors;
  /**
   * Receives the whole engine, not just the changed field, since the section swaps the entry at
   * this index for it.
   */
  onUpdate: (engine: EditListingEngine) => void;
  /**
   * Left out when this is the only engine, which hides the Remove link.
   */
  onRemove?: () => void;
}

const EngineForm = ({ engine, number, errors, onUpdate, onRemove }: Props) => {
  // Without a message the result is an empty object, so spreading it leaves the field in its
  // normal look.
  const fieldProps = (name: keyof EditListingEngine) =>
    errors?.[name]?.message
      ? ({ variant: 'error', errorMessage: errors[name].message } as const)
      : {};
  return (
    <View style={styles.engine}>
      <View style={styles.header}>
        <Text.Title variant="section">Engine {number}</Text.Title>
        {onRemove && (
          <Button.Link
            text="Remove"
            accessibilityLabel={`Remove Engine ${number}`}
            onPress={onRemove}
          />
        )}
      </View>
      {FIELDS.map(({ name, title, placeholder, ...row }) => {
        const input = {
          value: engine[name] ?? '',
          placeholder,
          accessibilityLabel: `${title}, Engine ${number}`,
          // The spread carries over what has no input here, such as `powerUnit` and `isStored`;
          // without it, typing a make would erase them.
          onChangeText: (text: string) => onUpdate({ ...engine, [name]: text }),
        };
        return (
          <Input.Field key={name} title={title} {...fieldProps(name)}>
            {'options' in row ? (
              <Input.Select {...input} options={row.options} />
            ) : (
              <Input.Text {...input} />
            )}
          </Input.Field>
        );
      })}
      {NUMBERS.map(({ name, title, placeholder }) => (
        <Input.Field key={name} title={title} {...fieldProps(name)}>
          <NumberInput
            value={engine[name]}
            placeholder={placeholder}
            accessibilityLabel={`${title}, Engine ${number}`}
            unit={name === 'engineHours' ? 'hrs' : engine.powerUnit || 'hp'}
            onChange={(value) => onUpdate({ ...engine, [name]: value })}
          />
        </Input.Field>
      ))}
    </View>
  );
};

/** The boat's engines; a listing without any shows one to fill in. */
export const EnginesSection = () => {
  const { value, onChange, onBlur } = useFormField('engines');
  const { errors } = useFormState<EditListingFormValues>();
  // Guards the Remove links by index: after a removal the next engine moves into the same place,
  // where the second half of a double press would otherwise remove it too.
  const once = useOnceAPlace();
  // Part of the keys: a box that is typed in must not go on with another engine.
  const [removals, setRemovals] = useState(0);
  const engines = value?.length ? value : [{}];
  // The inputs in the rows get no blur handler, so the field's `onBlur` is called here, after the
  // new value is in place.
  const change = (next: EditListingEngine[]) => {
    onChange(next);
    onBlur();
  };
  // A new count changes every key, so all remaining rows mount afresh: from `0-0` and `0-1`,
  // removing one leaves `1-0`. Text still held inside a number box goes away with its old row.
  const remove = (index: number) => {
    setRemovals(removals + 1);
    change(engines.filter((_, at) => at !== index));
  };
  return (
    <View style={styles.list}>
      {engines.map((engine, index) => (
        <EngineForm
          key={`${removals}-${index}`}
          engine={engine}
          number={index + 1}
          errors={errors.engines?.[index]}
          onUpdate={(updated) => change(engines.map((one, at) => (at === index ? updated : one)))}
          onRemove={engines.length > 1 ? () => once(index, () => remove(index)) : undefined}
        />
      ))}
      <Button.Link text="Add Engine" onPress={() => change([...engines, {}])} />
    </View>
  );
};

const styles = StyleSheet.create({
  list: { gap: spacing.s16 },
  engine: {
    gap: spacing.s16,
    paddingBottom: spacing.s16,
    borderBottomWidth: 1,
    borderBottomColor: colors.border.secondary,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: spacing.s8,
  },
});
