import { useMemo } from 'react';

import { HtmlText } from '@/shared/components/texts/HtmlText';
import { descriptionToDisplayHtml } from '@/utils/html';

interface Props {
  /** As the seller wrote it: HTML or plain text. */
  html: string;
  testID?: string;
}

export const RichTextDescription = ({ html, testID = 'rich_text_description' }: Props) => {
  const displayHtml = useMemo(() => descriptionToDisplayHtml(html), [html]);
  return displayHtml === '' ? null : <HtmlText testID={testID} html={displayHtml} />;
};
