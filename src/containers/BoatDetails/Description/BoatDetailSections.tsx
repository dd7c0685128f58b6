/*
 * Renders the description as plain text, followed by one titled section per detail.
 */
import { ExpansionSection } from '@/shared/components/ExpansionSection';
import { ThemedText } from '@/theme';

import type { BoatDetailSectionsProps } from '../types';

/**
 * Tags become spaces so that words around them do not run together: "Fast<br>boat" gives "Fast
 * boat". Section titles are the keys and have to differ.
 */
export const BoatDetailSections = ({ description, details }: BoatDetailSectionsProps) => (
  <>
    <ExpansionSection title="Description">
      <ThemedText variant="bodyDefault">{description.replace(/<[^>]*>/g, ' ').trim()}</ThemedText>
    </ExpansionSection>
    {details.map(({ section }) => (
      <ExpansionSection key={section} title={section} />
    ))}
  </>
);
