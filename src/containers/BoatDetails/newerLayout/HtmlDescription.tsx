/*
 * Picks between showing a description whole and wrapping it in an expandable text; both ways end
 * in the same rich text component.
 */
import { useMemo } from 'react';

import { ExpandableText } from '@/components/texts/ExpandableText';
import { DEFAULT_MAX_CHARS, stripHTML } from '@/utils/truncateHtml';

import { RichTextDescription } from '../facts/RichTextDescription';

interface Props {
  html: string;
  onToggle: (isExpanded: boolean) => void;
}

/** A seller's description; a long one begins with its first lines. */
export const HtmlDescription = ({ html, onToggle }: Props) => {
  // Measures the text without its tags, so heavy markup alone does not make a description long. A
  // length equal to the limit is still short.
  const isLong = useMemo(() => stripHTML(html).length > DEFAULT_MAX_CHARS, [html]);
  if (!isLong) return <RichTextDescription html={html} />;

  return (
    <ExpandableText
      testID="expandable_description"
      text={html}
      renderText={(text) => <RichTextDescription html={text} />}
      onToggle={onToggle}
    />
  );
};
