import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { InlineToggleLink } from '@/components/texts/InlineToggleLink';
import { spacing } from '@/theme';

import { RichTextDescription } from '../facts/RichTextDescription';
import { dropUnseen, shorten, stripHTML } from './truncateHtml';

const DEFAULT_MAX_CHARS = 450;

interface Props {
  html: string;
  onToggle: (isExpanded: boolean) => void;
}

/** A seller's description; a long one begins with its first lines. */
export const HtmlDescription = ({ html, onToggle }: Props) => {
  const [isExpanded, setIsExpanded] = useState(false);
  const { isLong, beginning } = useMemo(() => {
    const seen = dropUnseen(html);
    return {
      isLong: stripHTML(seen).length > DEFAULT_MAX_CHARS,
      beginning: shorten(seen, DEFAULT_MAX_CHARS),
    };
  }, [html]);
  if (!isLong) return <RichTextDescription html={html} />;

  const toggle = () => {
    setIsExpanded(!isExpanded);
    onToggle(!isExpanded);
  };
  return (
    <View testID="expandable_description">
      <RichTextDescription html={isExpanded ? html : beginning} />
      <InlineToggleLink
        testID="expandable_description_toggle"
        isExpanded={isExpanded}
        expandText="Show more"
        collapseText="Show less"
        onPress={toggle}
        style={styles.link}
      />
    </View>
  );
};

const ROOM_FOR_FINGER = 14;

const styles = StyleSheet.create({
  link: {
    alignSelf: 'flex-end',
    marginTop: spacing.xs - ROOM_FOR_FINGER,
    marginBottom: -ROOM_FOR_FINGER,
    paddingLeft: spacing.lg,
    paddingVertical: ROOM_FOR_FINGER,
  },
});
