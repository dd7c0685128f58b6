/*
 * Shows the long information about a boat in the older layout, each part in an expandable section.
 * Description, location, engines and the groups of details are first brought into one common
 * shape, then those with nothing to tell are filtered out and the rest are rendered alike. Each
 * opening is reported to analytics with the section's title.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type TextProps } from 'react-native';

import { ExpansionSection } from '@/components/layout/ExpansionSection';
import { Text } from '@/components/texts/Text';
import { snakeCase } from '@/lib/snakeCase';
import { legacyColors } from '@/theme';
import type { DetailSection } from '@/utils/boats/types';

import { reportOpening } from '../facts/reportOpening';
import { RichTextDescription } from '../facts/RichTextDescription';

/**
 * Either part may be an empty string, which leaves out its line; with both empty, the whole
 * section goes.
 */
interface BoatLocationText {
  /** City, state and zip. */
  address: string;
  country: string;
}

/**
 * The header serves as React key among the engines, and each text as key within its engine, so
 * both should be unique there.
 */
interface EngineText {
  header: string;
  data: string[];
}

interface BoatDetailSectionsProps {
  id: number;
  /** HTML or plain text, as the seller wrote it. */
  description: string;
  boatLocationDescription: BoatLocationText;
  engines: readonly EngineText[];
  details: readonly DetailSection[];
}

/**
 * Spreads the props before the style, so a style from the caller would be replaced.
 */
const SpecHeader = (props: TextProps) => (
  <Text {...props} style={[styles.spec, styles.specHeader]} />
);

const SpecText = (props: TextProps) => <Text {...props} style={[styles.spec, styles.specLine]} />;

interface Equipment {
  label?: string;
  value?: string;
}

/** Equipment comes as a list, of which some pieces are described and others only named. */
const valueText = (value: unknown) =>
  Array.isArray(value)
    ? value
        .map((piece: Equipment) => `\n${[piece.label, piece.value].filter(Boolean).join(': ')}`)
        .join('')
    : ` ${value ?? ''}`;

/**
 * A line without a title shows its value alone, trimmed of the space or line break that valueText
 * puts in front. Its test ID then comes from its position, as "detail_0_text" for the first. Lines
 * are keyed by index because titles may be missing.
 */
const SpecificationGroup = ({ group }: { group: DetailSection }) =>
  group.subSections?.map(({ header, data }, index) => (
    <View key={`${header}_${index}`}>
      {!!header && <SpecHeader>{header}</SpecHeader>}
      {data?.map(({ title, value }, line) => (
        <SpecText key={line} testID={`${snakeCase(title || `detail ${line}`)}_text`}>
          {title ? `${title}:${valueText(value)}` : valueText(value).trim()}
        </SpecText>
      ))}
    </View>
  ));

/**
 * The common shape of all parts, which lets one piece of code below render them.
 */
interface Section {
  key: string;
  title: string;
  /**
   * Decides whether the title appears at all; a title that opens to nothing would mislead the
   * user.
   */
  isListed: boolean;
  body: ReactNode;
}

/** Everything that is told about a boat at length, each part behind its title. */
export const BoatDetailSections = ({
  id,
  description,
  boatLocationDescription: { address, country },
  engines,
  details,
}: BoatDetailSectionsProps) => {
  // The order here is the order on screen. Bodies are created even for sections that are not
  // listed, but these elements are never mounted, so that costs little. Groups of details are
  // listed without a check of their content, and their keys come from their titles, which
  // therefore have to differ.
  const sections: Section[] = [
    {
      key: 'description_card',
      title: 'Description',
      isListed: description !== '',
      body: <RichTextDescription html={description} />,
    },
    {
      key: 'location_card',
      title: 'Location',
      isListed: address !== '' || country !== '',
      body: [address, country]
        .filter(Boolean)
        .map((line) => <SpecText key={line}>{line}</SpecText>),
    },
    {
      key: 'engines_card',
      title: 'Engines',
      isListed: engines.length > 0,
      body: engines.map(({ header, data }) => (
        <View key={header}>
          <SpecHeader>{header}</SpecHeader>
          {data.map((line) => (
            <SpecText key={line}>{line}</SpecText>
          ))}
        </View>
      )),
    },
    ...details.map((group) => ({
      key: `${group.section}_card`,
      title: group.section,
      isListed: true,
      body: <SpecificationGroup group={group} />,
    })),
  ];

  // Filtering comes before mapping, so an unlisted part leaves no empty frame. The handler is
  // called on closing too, with false, and then reports nothing.
  return (
    <View style={styles.column}>
      {sections
        .filter(({ isListed }) => isListed)
        .map(({ key, title, body }) => (
          <ExpansionSection
            key={key}
            title={title}
            onOpen={(isOpen) => isOpen && reportOpening(id, title)}
          >
            <View style={styles.body}>{body}</View>
          </ExpansionSection>
        ))}
    </View>
  );
};

/**
 * Headers and lines share the base text style and differ in indent, weight and colour.
 */
const styles = StyleSheet.create({
  column: { marginBottom: 15 },
  body: { paddingVertical: 8 },
  spec: { fontSize: 15, lineHeight: 21, textAlign: 'left' },
  specHeader: { margin: 2, paddingTop: 8, fontWeight: '600', color: legacyColors.title.color },
  specLine: { marginLeft: 5, paddingTop: 2, color: legacyColors.color.gray5 },
});
