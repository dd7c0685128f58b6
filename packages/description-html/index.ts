import { canonicalizeDescriptionHtml } from './canonicalHtml';
import { isHtml, normalizeLineEndings, plainTextToParagraphHtml } from './text';

export { insertWhitespaceBetweenAdjacentInlineTags } from './inlineTags';
export { editorHtmlToPlainText, getDescriptionPlainTextLength } from './plainText';

type Text = string | null | undefined;

const canonicalize = (text: Text) => canonicalizeDescriptionHtml(text ?? '', '<br />');

/** A stored description as the editor and the app's pages take it. */
export const normalizeDescriptionForEditor = canonicalize;
/** What the editor reports, as the form keeps it. */
export const editorHtmlToFormValue = canonicalize;
/** What the form keeps, as the backend stores it. */
export const serializeDescriptionForSave = canonicalize;

export const plainTextToEditorHtml = (text: Text) => {
  if (!text) return '';
  return isHtml(text)
    ? canonicalizeDescriptionHtml(text, '<br>')
    : plainTextToParagraphHtml(normalizeLineEndings(text), '<br>');
};
