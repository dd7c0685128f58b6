/*
 * Shows a text in full if it is short enough, otherwise its beginning with a link that toggles the
 * rest. Long texts take one of two paths: a caller's `renderText` is given either the whole or the
 * shortened text, while a plain paragraph keeps its beginning in place and unfolds the remainder
 * below. The open state lives here, and `onToggle` only reports it.
 */
import { useMemo, useState, type ReactNode } from 'react';
import { StyleSheet, View, type TextProps } from 'react-native';

import { spacing, ThemedText } from '@/theme';
import {
  cutPlainText,
  DEFAULT_MAX_CHARS,
  ELLIPSIS,
  isHTML,
  shorten,
  stripHTML,
} from '@/utils/truncateHtml';

import { Collapsible } from '../layout/Collapsible';

import { InlineToggleLink } from './InlineToggleLink';

interface Props {
  /** HTML or plain text. */
  text: string;
  maxChars?: number;
  /** Draws the whole text or its beginning. Without it the text is drawn as a plain paragraph. */
  renderText?: (text: string) => ReactNode;
  onToggle?: (isExpanded: boolean) => void;
  testID?: string;
}

const paragraph = (content: ReactNode) => <ThemedText variant="bodyDefault">{content}</ThemedText>;

/** A text cut after `maxChars` characters, with a link that opens and closes the rest. */
export const ExpandableText = ({
  text,
  maxChars = DEFAULT_MAX_CHARS,
  renderText,
  onToggle,
  testID = 'expandable_text',
}: Props) => {
  const [isExpanded, setIsExpanded] = useState(false);
  // Tags do not count towards the length of HTML. A text of exactly `maxChars` characters is not
  // long.
  const { isLong, beginning } = useMemo(
    () => ({
      isLong: (isHTML(text) ? stripHTML(text) : text).length > maxChars,
      beginning: shorten(text, maxChars),
    }),
    [text, maxChars],
  );
  // Without a link there is nothing to press, so `onToggle` is not called for short texts.
  if (!isLong) return <View testID={testID}>{(renderText ?? paragraph)(text)}</View>;

  const link = (style?: TextProps['style']) => (
    <InlineToggleLink
      testID={`${testID}_toggle`}
      isExpanded={isExpanded}
      expandText="Show more"
      collapseText="Show less"
      onPress={() => {
        setIsExpanded(!isExpanded);
        // Reports the new state, not the old one: the first press passes true.
        onToggle?.(!isExpanded);
      }}
      style={style}
    />
  );

  // The text is redrawn as a whole, since a slice at a character index could cut HTML inside a
  // tag.
  if (renderText) {
    return (
      <View testID={testID}>
        {renderText(isExpanded ? text : beginning)}
        {link(styles.linkBelow)}
      </View>
    );
  }
  // The remainder starts at the same index at which the beginning was cut, so no words are lost or
  // repeated. The link flows inside the paragraph while closed and moves below the remainder when
  // open.
  return (
    <View testID={testID}>
      <ThemedText variant="bodyDefault">
        {cutPlainText(text, maxChars)}
        {!isExpanded && (
          <>
            {ELLIPSIS} {link()}
          </>
        )}
      </ThemedText>
      <Collapsible open={isExpanded}>{paragraph(text.slice(maxChars))}</Collapsible>
      {isExpanded && link(styles.linkBelow)}
    </View>
  );
};

/**
 * Padding that enlarges the press area of the link below a text. The negative margins take it back
 * from the layout: above the words remain (xs - 14) + 14 = xs.
 */
const ROOM_FOR_FINGER = 14;

const styles = StyleSheet.create({
  linkBelow: {
    alignSelf: 'flex-end',
    marginTop: spacing.xs - ROOM_FOR_FINGER,
    marginBottom: -ROOM_FOR_FINGER,
    paddingLeft: spacing.lg,
    paddingVertical: ROOM_FOR_FINGER,
  },
});
