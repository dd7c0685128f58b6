/*
 * Turns a description into display HTML, again only when the text changes, and renders nothing at
 * all if the result is empty.
 */
import { useMemo } from 'react';

import { HtmlText } from '@/components/texts/HtmlText';
import { descriptionToDisplayHtml } from '@/utils/html';

/** A seller's description, HTML or plain text. */
export const RichTextDescription = ({ html }: { html: string }) => {
  const displayHtml = useMemo(() => descriptionToDisplayHtml(html), [html]);
  return displayHtml === '' ? null : <HtmlText testID="rich_text_description" html={displayHtml} />;
};
