import { useFormState } from 'react-hook-form';

import { DETAIL_FIELDS, EQUIPMENT_FIELDS, LISTING_FIELDS } from './fields';
import type { EditListingFormValues } from './schema';

type FieldName = keyof EditListingFormValues;

const namesOf = (rows: readonly { name: FieldName }[]) => rows.map(({ name }) => name);

/** The fields of each section, as they stand in it; nothing can be edited in the first. */
const SECTION_FIELDS: readonly (readonly FieldName[])[] = [
  [],
  [...namesOf(Object.values(LISTING_FIELDS)), 'description'],
  ['images', 'youtubeUrl'],
  namesOf(DETAIL_FIELDS),
  namesOf(EQUIPMENT_FIELDS),
  ['engines'],
];

/** The first of these fields, from top to bottom, and its section. */
export const findFirstField = (names: readonly string[]) => {
  const isOne = (name: FieldName) => names.includes(name);
  const section = SECTION_FIELDS.findIndex((fields) => fields.some(isOne));
  return { section, name: SECTION_FIELDS[section]?.find(isOne) };
};

/** How many messages the sections show, each and together. */
export const useSectionErrors = () => {
  const { errors, touchedFields, isSubmitted } = useFormState<EditListingFormValues>();
  const isShown = (name: FieldName) => !!errors[name] && (isSubmitted || !!touchedFields[name]);
  const sectionErrors = SECTION_FIELDS.map((fields) => fields.filter(isShown).length);
  return { sectionErrors, total: sectionErrors.reduce((sum, count) => sum + count, 0) };
};
