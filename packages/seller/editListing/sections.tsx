/*
 * Pairs what each section of the listing editor draws with the names of the form fields it covers.
 * Where a section has rows from `./fields`, its inputs and its names come from the same tables.
 * `findFirstField` and `useSectionErrors` walk the resulting array in order, so a position in it
 * doubles as the section's number and its order decides which faulty field counts as first.
 */
import { useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { Icon } from '../kit/Icon';
import { icons } from '../kit/icons';
import type { Section } from '../kit/SectionList';
import { Text } from '../kit/Text';
import { ImagesFormSection } from '../photos/ImagesFormSection';
import { primaryTheme } from '../theme';
import { DescriptionField } from './DescriptionField';
import { EnginesSection } from './EnginesSection';
import { DETAIL_FIELDS, EQUIPMENT_FIELDS, LISTING_FIELDS, type FieldRow } from './fields';
import { FormField } from './FormField';
import type { EditListingFormValues } from './schema';

const { spacing } = primaryTheme.sizes;

const LOCKED_ROWS = [
  ['Type', 'type'],
  ['Category', 'category'],
  ['Package', 'packageName'],
  ['Active Until', 'activeUntil'],
] as const;

/** What only the web site can change. */
const LockedDetailsSection = () => {
  // Without a name this watches the whole form, so the section renders again when any value
  // changes.
  const values = useWatch<EditListingFormValues>();
  return (
    <View style={styles.locked}>
      <View style={styles.row}>
        <Text.Title variant="boatName" style={styles.fill}>
          {values.title}
        </Text.Title>
        <Icon icon={icons.LockKeyhole} size={20} colorVariant="secondary" />
      </View>
      {LOCKED_ROWS.map(([label, name]) => (
        <View key={name} style={styles.row}>
          <Text.Body variant="smallSecondary" style={styles.label}>
            {label}
          </Text.Body>
          <Text.Body variant="smallBold" style={styles.fill}>
            {values[name]}
          </Text.Body>
        </View>
      ))}
    </View>
  );
};

const Fields = ({ rows }: { rows: readonly FieldRow[] }) => (
  <View style={styles.fields}>
    {rows.map((row) => (
      <FormField key={row.name} row={row} />
    ))}
  </View>
);

/**
 * Taken out one by one because city and state share a row. A field added to `LISTING_FIELDS` is
 * counted for errors at once, but is drawn only when it is also placed below.
 */
const { price, length, hullMaterial, country, city, state, zip } = LISTING_FIELDS;

const BoatListingSection = () => (
  <View style={styles.fields}>
    <Fields rows={[price, length, hullMaterial, country]} />
    <View style={styles.row}>
      <View style={styles.city}>
        <FormField row={city} />
      </View>
      <View style={styles.fill}>
        <FormField row={state} />
      </View>
    </View>
    <FormField row={zip} />
    <DescriptionField />
  </View>
);

type FieldName = keyof EditListingFormValues;

const namesOf = (rows: readonly { name: FieldName }[]) => rows.map(({ name }) => name);

interface EditorSection extends Pick<Section, 'title' | 'render' | 'locked'> {
  /** From top to bottom. */
  fields: readonly FieldName[];
}

/**
 * A section without `fields` can neither show an error count nor be found by `findFirstField`,
 * which fits the locked one.
 */
export const SECTIONS: readonly EditorSection[] = [
  { title: 'Locked Details', render: () => <LockedDetailsSection />, fields: [], locked: true },
  {
    title: 'Boat Listing',
    // The names follow the key order of `LISTING_FIELDS`, so that order has to match the drawn one
    // for the topmost error to be found first. The description is drawn last and therefore named
    // last.
    render: () => <BoatListingSection />,
    fields: [...namesOf(Object.values(LISTING_FIELDS)), 'description'],
  },
  { title: 'Images', render: () => <ImagesFormSection />, fields: ['images', 'youtubeUrl'] },
  {
    title: 'Details',
    render: () => <Fields rows={DETAIL_FIELDS} />,
    fields: namesOf(DETAIL_FIELDS),
  },
  {
    title: 'Features & Equipment',
    render: () => <Fields rows={EQUIPMENT_FIELDS} />,
    fields: namesOf(EQUIPMENT_FIELDS),
  },
  { title: 'Engines', render: () => <EnginesSection />, fields: ['engines'] },
];
/**
 * Position of "Boat Listing" in `SECTIONS`; it has to move along when a section is put before that
 * one.
 */
export const LISTING_SECTION = 1;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  fields: { gap: spacing.s16 },
  locked: { gap: spacing.mvs8 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.s16 },
  label: { minWidth: 100 },
  city: { flex: 2 },
});
