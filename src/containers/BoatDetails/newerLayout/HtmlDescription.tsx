import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HtmlText } from '@/shared/components/texts/HtmlText';
import { InlineToggleLink } from '@/shared/components/texts/InlineToggleLink';
import { spacing } from '@/theme';
import { descriptionToDisplayHtml } from '@/utils/html';

import { stripHTML, truncateHTML } from './truncateHtml';

const MAX_CHARS = 450;

interface Props {
  html: string;
  onToggle: (isExpanded: boolean) => void;
}

/** A seller's description; a long one begins with its first lines. */
export const ExpandableDescription = ({ html, onToggle }: Props) => {
  const [isExpanded, setIsExpanded] = useState(false);
  const isLong = useMemo(() => stripHTML(html).length > MAX_CHARS, [html]);
  const shown = useMemo(
    () => descriptionToDisplayHtml(isExpanded ? html : truncateHTML(html, MAX_CHARS)),
    [html, isExpanded],
  );
  const text = shown !== '' && <HtmlText testID="rich_text_description" html={shown} />;
  if (!isLong) return text;

  const toggle = () => {
    setIsExpanded(!isExpanded);
    onToggle(!isExpanded);
  };
  return (
    <View testID="expandable_description">
      {text}
      <View style={styles.link}>
        <InlineToggleLink
          testID="expandable_description_toggle"
          isExpanded={isExpanded}
          expandText="Show more"
          collapseText="Show less"
          onPress={toggle}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({ link: { alignItems: 'flex-end', marginTop: spacing.xs } });
