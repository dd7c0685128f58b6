import { canonicalizeDescriptionHtml } from './canonicalHtml';

export { insertWhitespaceBetweenAdjacentInlineTags } from './inlineTags';
export { getDescriptionPlainTextLength } from './plainText';

type Text = string | null | undefined;

const canonicalize = (text: Text) => canonicalizeDescriptionHtml(text ?? '');

/** A stored description as the editor and the app's pages take it. */
export const normalizeDescriptionForEditor = canonicalize;
/** What the editor reports, as the form keeps it. */
export const editorHtmlToFormValue = canonicalize;
/** What the form keeps, as the backend stores it. */
export const serializeDescriptionForSave = canonicalize;
