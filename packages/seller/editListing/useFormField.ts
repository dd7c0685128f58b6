import { useController, useFormState } from 'react-hook-form';

import type { EditListingFormValues } from './schema';

type FieldName = keyof EditListingFormValues;

/** One value of the form. Its message shows once the field was visited or a save was tried. */
export const useFormField = <Name extends FieldName>(name: Name) => {
  const { field, fieldState } = useController<EditListingFormValues, Name>({ name });
  const { isSubmitted } = useFormState<EditListingFormValues>();
  const error = fieldState.isTouched || isSubmitted ? fieldState.error : undefined;
  return {
    value: field.value as EditListingFormValues[Name],
    onChange: field.onChange as (value: EditListingFormValues[Name]) => void,
    onBlur: field.onBlur,
    error: error?.message,
    /** What `Input.Field` needs to show the message. */
    fieldProps: error?.message ? ({ variant: 'error', errorMessage: error.message } as const) : {},
  };
};
