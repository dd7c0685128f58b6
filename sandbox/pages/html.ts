import type { SandboxAnswer } from '../http/types.ts';

const STYLE =
  'body{font:16px/1.5 system-ui,sans-serif;margin:0 auto;padding:24px 20px;max-width:640px;color:#1b2733}' +
  'h1{font-size:22px}code{overflow-wrap:anywhere}' +
  'a.button{display:block;margin:12px 0;padding:12px;border-radius:8px;text-align:center;text-decoration:none;background:#0b5cad;color:#fff}' +
  'a.plain{background:#e8eef4;color:#1b2733}';

export function htmlPage(title: string, content: string): SandboxAnswer {
  return {
    headers: { 'Content-Type': 'text/html; charset=utf-8' },
    body:
      '<!doctype html><html lang="en"><meta charset="utf-8">' +
      '<meta name="viewport" content="width=device-width,initial-scale=1">' +
      `<title>${escapeHtml(title)}</title><style>${STYLE}</style>` +
      `<body><h1>${escapeHtml(title)}</h1>${content}</body></html>`,
  };
}

const ENTITIES: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

export function escapeHtml(text: string): string {
  return text.replace(/[&<>"']/g, (sign) => ENTITIES[sign] ?? sign);
}
