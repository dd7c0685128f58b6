/*
 * Shows the description in the open and each section of details in an expandable part, and reports
 * each opening to analytics. Collapsing a long description also moves the scroll position: the
 * toggle only sets a flag, and the next layout of the column does the scrolling. The scroll view
 * itself belongs to the surrounding sheet and is reached through a ref from its context.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { ExpansionSection } from '@/components/layout/ExpansionSection';
import { snakeCase } from '@/lib/snakeCase';
import { borderWidth, primitiveColors, semanticColors, spacing, ThemedText } from '@/theme';
import type { DetailSection } from '@/utils/boats/types';

import { reportOpening } from '../facts/reportOpening';
import { usePullableContent } from '../sheet/PullableContentProvider';
import { HtmlDescription } from './HtmlDescription';
import { SubSectionContent } from './SubSectionContent';

interface Props {
  id: number | string;
  description: string;
  details: readonly DetailSection[];
}

/** The description as it is, then each group of facts behind its title. */
export const BoatDetailSections = ({ id, description, details }: Props) => {
  const { bodyRef } = usePullableContent();
  // A ref and not state, since changing it needs no render of its own.
  const hasCollapsed = useRef(false);

  return (
    <View
      onLayout={({ nativeEvent }) => {
        // The column is also laid out anew when a section below opens or closes; without the flag,
        // each of those would make the page jump.
        if (!hasCollapsed.current) return;
        // The description was collapsed: scroll back to its start, or the user lands far below it.
        hasCollapsed.current = false;
        // Waits for the layout because only then has the column its shorter height. The flag is
        // cleared first, so one collapse scrolls once.
        bodyRef.current?.scrollTo({ y: nativeEvent.layout.y });
      }}
      style={styles.column}
    >
      {description !== '' && (
        <View style={styles.description}>
          <ThemedText variant="sectionTitle" color={primitiveColors.neutral[950]}>
            Description
          </ThemedText>
          <HtmlDescription
            html={description}
            onToggle={(isExpanded) => {
              // Expanding clears the flag again, so a growing column does not scroll. Only the
              // expansion is reported, not the collapse.
              hasCollapsed.current = !isExpanded;
              if (isExpanded) reportOpening(id, 'Description');
            }}
          />
        </View>
      )}
      {details.map(({ section: title, subSections }) => (
        <ExpansionSection
          key={title}
          title={title}
          pressableTestID={`pressable_${snakeCase(title)}`}
          onOpen={(isOpen) => isOpen && reportOpening(id, title)}
        >
          <SubSectionContent subSections={subSections} />
        </ExpansionSection>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  column: { marginBottom: spacing.md },
  description: {
    gap: spacing.sm,
    paddingVertical: spacing.md,
    borderBottomWidth: borderWidth.sm,
    borderBottomColor: semanticColors.basic.border.secondary,
  },
});
