/*
 * Shows a boat's long texts as a column of expandable parts. Each part is first described as a
 * plain record, and then the listed ones are drawn, so one loop serves the fixed parts and the
 * specification groups alike. Opening a part is reported to analytics.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ExpansionSection } from '@/shared/components/layout/ExpansionSection';
import { capitalize } from '@/shared/lib/capitalize';
import { DETAILED_PAGE, FIREBASE_EVENTS, sendEvent } from '@/utils/analytics';

import { BOAT_INFO_ITEMS } from '../constants';
import type { BoatDetailSectionsProps } from '../types';
import { RichTextDescription } from './RichTextDescription';
import { SpecificationGroup } from './SpecificationGroup';
import { SpecHeader, SpecText } from './specTexts';

interface Section {
  key: string;
  title: string;
  /**
   * False leaves the part out, title included, as for a boat without engines.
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
  // The order here is the order on the page, with the groups of details last, as they come. The
  // description is listed even when empty, while a location needs an address or a country;
  // filter(Boolean) then drops whichever of the two is empty. Group names become React keys, so
  // they must differ from one another.
  const sections: Section[] = [
    {
      key: 'description_card',
      title: capitalize(BOAT_INFO_ITEMS.DESCRIPTION),
      isListed: true,
      body: <RichTextDescription html={description} />,
    },
    {
      key: 'location_card',
      title: capitalize(BOAT_INFO_ITEMS.LOCATION),
      isListed: address !== '' || country !== '',
      body: [address, country]
        .filter(Boolean)
        .map((line) => <SpecText key={line}>{line}</SpecText>),
    },
    {
      key: 'engines_card',
      title: capitalize(BOAT_INFO_ITEMS.ENGINES),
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

  // Called only when a part opens, not when it closes. The title is sent in lower case, so
  // Location is reported as location.
  const reportOpening = (title: string) =>
    sendEvent(FIREBASE_EVENTS.LISTING_DETAILS_EXPANDED, {
      detailed_page_name: DETAILED_PAGE.BOAT_DETAILS,
      action_type: 'tab navigation',
      action_label: title.toLowerCase(),
      listing_id: String(id),
    });

  return (
    <View style={styles.column}>
      {sections
        .filter(({ isListed }) => isListed)
        .map(({ key, title, body }) => (
          <ExpansionSection
            key={key}
            title={title}
            onOpen={(isOpen) => isOpen && reportOpening(title)}
          >
            <View style={styles.body}>{body}</View>
          </ExpansionSection>
        ))}
    </View>
  );
};

const styles = StyleSheet.create({
  column: { marginBottom: 15 },
  body: { paddingVertical: 8 },
});
