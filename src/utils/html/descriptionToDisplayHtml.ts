import {
  insertWhitespaceBetweenAdjacentInlineTags,
  normalizeDescriptionForEditor,
} from '@packages/description-html';

/** A seller's description as its page shows it: without gaps at the end or between paragraphs. */
export const descriptionToDisplayHtml = (description: string | null | undefined) =>
  insertWhitespaceBetweenAdjacentInlineTags(normalizeDescriptionForEditor(description))
    .trim()
    .replace(/<p>\s*<\/p>$/i, '')
    .replace(/<br\s*\/?>$/i, '')
    .replace(/(?:<br\s*\/?>\s*){3,}/gi, '<br><br>')
    .replace(/<p>\s*<br\s*\/?>\s*<\/p>/gi, '');
