import { useFormState } from 'react-hook-form';

import type { EditListingFormValues } from './schema';
import { SECTIONS } from './sections';

type FieldName = keyof EditListingFormValues;

/** The first of these fields, from top to bottom, and its section. */
export const findFirstField = (names: readonly string[]) => {
  const isOne = (name: FieldName) => names.includes(name);
  const section = SECTIONS.findIndex(({ fields }) => fields.some(isOne));
  return { section, name: SECTIONS[section]?.fields.find(isOne) };
};

/** How many fields show a message, by section and together. */
export const useSectionErrors = () => {
  const { errors, touchedFields, isSubmitted } = useFormState<EditListingFormValues>();
  const isShown = (name: FieldName) => !!errors[name] && (isSubmitted || !!touchedFields[name]);
  const sectionErrors = SECTIONS.map(({ fields }) => fields.filter(isShown).length);
  return { sectionErrors, total: sectionErrors.reduce((sum, count) => sum + count, 0) };
};
