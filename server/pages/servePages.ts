import type { FastifyInstance } from 'fastify';
import { escapeHtml, htmlPage } from './html.ts';
import { findPage } from './texts.ts';

const HTML = 'text/html; charset=utf-8';

/** The pages that the app links to, such as /pages/terms?locale=ko. */
export function servePages(server: FastifyInstance): void {
  server.get<{ Params: { name: string }; Querystring: { locale?: string } }>(
    '/pages/:name',
    (request, reply) => {
      const page = findPage(request.params.name);
      if (!page) return reply.callNotFound();
      const language = request.query.locale === 'ko' ? 'ko' : 'en';
      return reply.type(HTML).send(htmlPage(page.title[language], toHtml(page.text[language]), { language }));
    },
  );
}

function toHtml(text: string): string {
  return text
    .split('\n')
    .map((line) => {
      if (line.startsWith('# ')) return `<h2>${escapeHtml(line.slice(2))}</h2>`;
      return `<p>${escapeHtml(line).replace(/\[([^\]]+)\]\((\/[^)]*)\)/g, '<a href="$2">$1</a>')}</p>`;
    })
    .join('\n');
}
