import { use, useEffect, useRef } from 'react';
import { useController, useFormState, useWatch } from 'react-hook-form';
import type { HostInstance } from 'react-native';

import { FieldVariant } from '../inputs';
import { ScrollArea } from '../kit/ScrollArea';
import { isRequired, type EditListingFormValues } from './schema';

type FieldName = keyof EditListingFormValues;

/** One value of the form. Its message shows once the field was visited or a save was tried. */
export const useFormField = <Name extends FieldName>(name: Name) => {
  const { field, fieldState } = useController<EditListingFormValues, Name>({ name });
  // Not `field.value`: that goes back to a former value where newer ones leave the field out.
  const value = useWatch<EditListingFormValues, Name>({ name });
  const { isSubmitted } = useFormState<EditListingFormValues>();
  // Always read all: react-hook-form re-renders only for the properties that were read.
  const { isDirty, isTouched, error } = fieldState;
  const message = isTouched || isSubmitted ? error?.message || undefined : undefined;

  // Makes the form's `setFocus` scroll to the field, since some fields (photos) take no focus.
  const page = use(ScrollArea);
  const frame = useRef<HostInstance>(null);
  const { ref: register } = field;
  useEffect(() => register({ focus: () => page?.reveal(frame.current) }), [page, register]);

  return {
    value,
    isDirty,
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
