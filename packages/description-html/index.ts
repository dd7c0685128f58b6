import { canonicalizeDescriptionHtml } from './canonicalHtml';

export { fromEditorHtml, toEditorHtml } from './editor';
export { insertWhitespaceBetweenAdjacentInlineTags } from './inlineTags';
export { getDescriptionPlainTextLength } from './plainText';

/** A stored description as pages take it. */
export const normalizeDescription = (text: string | null | undefined) =>
  canonicalizeDescriptionHtml(text ?? '');
