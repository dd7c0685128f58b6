/*
 * Renders the content of one section in the newer layout, as groups with optional headers. Each
 * group takes one of two paths: if its only entry holds a list, the pieces of that list become the
 * rows; otherwise each entry is one row of title and value. Values are of unknown shape, so each
 * path turns what it cannot show into nothing or an empty text.
 */
import Check from 'lucide-react-native/icons/check';
import { StyleSheet, View } from 'react-native';

import { ThemedIcon } from '@/components/icons/ThemedIcon';
import { JustifiedListItem } from '@/components/layout/JustifiedListItem';
import { snakeCase } from '@/lib/snakeCase';
import { spacing, ThemedText, useTheme } from '@/theme';
import type { DetailSection } from '@/utils/boats/types';

type SubSection = NonNullable<DetailSection['subSections']>[number];
type Datum = NonNullable<SubSection['data']>[number];

/** A piece of equipment, with or without a description. */
interface Equipment {
  type?: string;
  label?: string | null;
  value?: number | string | null;
}

/**
 * Counts the ellipsis too: 16 characters become the first 14 and "…", 15 in all, while a text of
 * 15 stays whole.
 */
const MAX_VALUE_LENGTH = 15;

const trimToLength = (text: string, maxLength: number): string =>
  text.length > maxLength ? `${text.slice(0, maxLength - 1)}…` : text;

const StructuredValue = ({ value: piece }: { value: Equipment | null }) => {
  const { colors } = useTheme();
  // A null piece is read as an empty object, so it has no type and ends as no row.
  const { type, label, value } = piece ?? {};
  // Compares with null and not for truth, so a value of 0 is still shown.
  if (type === 'text' && value != null) {
    const text = trimToLength(String(value), MAX_VALUE_LENGTH);
    return <JustifiedListItem label={label ?? ''} value={text} />;
  }
  // Also catches a text piece without a value, which is skipped even if it has a label.
  if (type !== 'tick' || label == null) return null;
  return (
    <JustifiedListItem
      label={label}
      icon={<ThemedIcon token="m" icon={Check} color={colors.basic.icon.positive} />}
    />
  );
};

/** Only strings and numbers are shown in a row; anything else, such as an array, gives "". */
const textOf = (value: unknown): string =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

const DetailRow = ({ datum: { title, value }, index }: { datum: Datum; index: number }) => {
  // Trimmed before the colon is added, so " Beam " reads "Beam:". A blank title gives an empty
  // label without a colon, and the test ID then falls back on the row's index.
  const name = textOf(title).trim();
  return (
    <JustifiedListItem
      label={name && `${name}:`}
      value={textOf(value)}
      testID={`${name ? snakeCase(name) : `detail_row_${index}`}_text`}
    />
  );
};

const Rows = ({ data = [] }: Pick<SubSection, 'data'>) => {
  const [only] = data;
  // Here the entry's own title is not shown; the pieces stand directly under the group's header. A
  // list among several entries goes the other way and leaves only its title.
  if (data.length === 1 && Array.isArray(only?.value)) {
    const pieces: (Equipment | null)[] = only.value;
    return pieces.map((piece, index) => <StructuredValue key={index} value={piece} />);
  }
  return data.map((datum, index) => <DetailRow key={index} datum={datum} index={index} />);
};

/** The content of one section of a boat's details, in groups with optional headers. */
export const SubSectionContent = ({ subSections = [] }: Pick<DetailSection, 'subSections'>) => (
  <View style={styles.groups}>
    {subSections.map(({ header, data }, index) => (
      <View key={index}>
        {!!header && <ThemedText variant="smallBold">{header}</ThemedText>}
        <Rows data={data} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({ groups: { gap: spacing.md, paddingTop: spacing.sm } });
