import type { FastifyInstance } from 'fastify';
import { escapeHtml, htmlPage } from './html.ts';
import { findPage } from './texts.ts';
import { decorativeToys } from './decorativeToys.ts';

const HTML = 'text/html; charset=utf-8';

/** The pages that the app links to, such as /pages/terms?locale=ko. */
export function servePages(server: FastifyInstance): void {
  server.get<{ Params: { name: string }; Querystring: { locale?: string } }>(
    '/pages/:name',
    (request, reply) => {
      const page = findPage(request.params.name);
      if (!page) return reply.callNotFound();
      const language = request.query.locale === 'ko' ? 'ko' : 'en';
      const toys = decorativeToys(`${page.title.en} ${page.text.en}`);
      const body = toHtml(page.text[language]);
      return reply.type(HTML).send(htmlPage(page.title[language], body, { language, toys }));
    },
  );
}

const OWL = '🦉';

const toHtml = (text: string): string => text.split('\n').map(lineToHtml).join('\n');

function lineToHtml(line: string): string {
  if (line.startsWith('# ')) return `<h2>${escapeHtml(line.slice(2))}</h2>`;
  const words = escapeHtml(line).replace(/\[([^\]]+)\]\((\/[^)]*)\)/g, '<a href="$2">$1</a>');
  const [, number, rule] = /^(\d)\. (.*)/.exec(words) ?? [];
  if (number) return `<p class="rule"><b>${number}</b><span>${rule}</span></p>`;
  // Notices end with a line with an owl. Its last word is a code, for which the game's character Professor Hoo gives a prize.
  if (line.startsWith(OWL)) {
    const whispered = words.slice(OWL.length).replace(/\S+$/, '<strong>$&</strong>');
    return `<p class="whisper"><img src="/cdn/pages/1f989.png" alt=""><span>${whispered}</span></p>`;
  }
  return `<p>${words}</p>`;
}
