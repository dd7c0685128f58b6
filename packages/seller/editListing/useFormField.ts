import { use, useEffect, useRef } from 'react';
import { useController, useFormState } from 'react-hook-form';
import type { HostInstance } from 'react-native';

import { FieldVariant } from '../inputs';
import { ScrollArea } from '../kit/ScrollArea';
import { isRequired, type EditListingFormValues } from './schema';

type FieldName = keyof EditListingFormValues;

/** One value of the form. Its message shows once the field was visited or a save was tried. */
export const useFormField = <Name extends FieldName>(name: Name) => {
  const { field, fieldState } = useController<EditListingFormValues, Name>({ name });
  const { isSubmitted } = useFormState<EditListingFormValues>();
  // Always read both: react-hook-form re-renders only for the properties that were read.
  const { isTouched, error } = fieldState;
  const message = isTouched || isSubmitted ? error?.message || undefined : undefined;

  // Makes the form's `setFocus` scroll to the field, since some fields (photos) take no focus.
  const page = use(ScrollArea);
  const frame = useRef<HostInstance>(null);
  const { ref: register } = field;
  useEffect(() => register({ focus: () => page?.reveal(frame.current) }), [page, register]);

  return {
    value: field.value as EditListingFormValues[Name],
    onChange: field.onChange as (value: EditListingFormValues[Name]) => void,
    onBlur: field.onBlur,
    /** Props for the surrounding `Input.Field`. */
    fieldProps: {
      ref: frame,
      required: isRequired(name),
      variant: message ? FieldVariant.Error : undefined,
      errorMessage: message,
    },
  };
};
