import { gameName } from '../content/gameName.ts';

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

/** A plain page for phones; `body` is HTML. */
export function htmlPage(title: string, body: string, { language = 'en', refresh = 0 } = {}): string {
  return `<!doctype html>
<html lang="${language}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
${refresh > 0 ? `<meta http-equiv="refresh" content="${refresh}">` : ''}
<title>${escapeHtml(title)} · ${language === 'ko' ? gameName.ko : gameName.en}</title>
<style>
  body { margin: 0 auto; max-width: 40rem; padding: 1.5rem 1.25rem 4rem; font: 1rem/1.6 system-ui, sans-serif; color: #333; background: #fffafd; }
  h1 { font-size: 1.5rem; line-height: 1.25; color: #6825dc; }
  h2 { font-size: 1.1rem; margin-top: 1.75rem; }
  a { color: #6825dc; }
  table { width: 100%; border-collapse: collapse; }
  th { text-align: left; font-weight: 600; color: #666; font-size: .875rem; }
  td, th { padding: .5rem .5rem .5rem 0; border-bottom: 1px solid #eee; vertical-align: top; }
  strong { font-variant-numeric: tabular-nums; }
</style>
<h1>${escapeHtml(title)}</h1>
${body}
</html>`;
}
