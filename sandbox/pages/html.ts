/*
 * Builds small complete HTML pages, with the style sheet inlined so that only fonts and pictures
 * need further requests. Title and picture address are escaped here, but `content` goes in as it
 * is, so callers must escape any text they put into it.
 */
import type { SandboxAnswer } from '../http/types.ts';

/** The same colours as in the app. */
const COLOURS = { text: '#404040', title: '#0a0a0a', brand: '#2566b0', pale: '#e5ecf5' };

const FACES = [
  { weight: 400, file: '400Regular/Roboto_400Regular.ttf' },
  { weight: 600, file: '600SemiBold/Roboto_600SemiBold.ttf' },
].map(
  ({ weight, file }) =>
    `@font-face{font-family:Roboto;font-weight:${weight};src:url("/fonts/${file}")}`,
);

const STYLE =
  FACES.join('') +
  `body{font:16px/1.5 Roboto,sans-serif;margin:0 auto;padding:24px 20px;max-width:640px;color:${COLOURS.text}}` +
  `h1{margin:0 0 12px;font-size:24px;line-height:1.25;font-weight:600;color:${COLOURS.title}}p{margin:0 0 12px}` +
  'img{display:block;width:100%;border-radius:12px;margin-bottom:20px}' +
  `.price{font-size:20px;font-weight:600;color:${COLOURS.brand}}` +
  `a.button{display:block;margin:12px 0;padding:12px;border-radius:8px;text-align:center;text-decoration:none;font-weight:600;background:${COLOURS.brand};color:#fff}` +
  `a.plain{background:${COLOURS.pale};color:${COLOURS.brand}}`;

export function htmlPage(title: string, content: string, picture = ''): SandboxAnswer {
  return {
    headers: { 'Content-Type': 'text/html; charset=utf-8' },
    body:
      '<!doctype html><html lang="en"><meta charset="utf-8">' +
      '<meta name="viewport" content="width=device-width,initial-scale=1">' +
      `<title>${escapeHtml(title)}</title><style>${STYLE}</style><body>` +
      (picture && `<img src="${escapeHtml(picture)}" alt="">`) +
      `<h1>${escapeHtml(title)}</h1>${content}</body></html>`,
  };
}

const ENTITIES: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

/**
 * One pass over the text, so the ampersands it inserts are not escaped again: `<b>` becomes
 * `&lt;b&gt;`. Quotes are covered because the result also goes into attributes.
 */
export function escapeHtml(text: string): string {
  return text.replace(/[&<>"']/g, (sign) => ENTITIES[sign] ?? sign);
}
