import type { FastifyInstance } from 'fastify';
import { isFromThisMachine } from '../frame/ownMachine.ts';
import { koreanTime } from '../store/Clock.ts';
import type { Store } from '../store/Store.ts';
import { escapeHtml, htmlPage } from './html.ts';

interface Message {
  kind: string;
  address: string;
  message: string;
  at: number;
}

/** What this server would send by phone and mail. It holds codes that open accounts: only this machine may see it. */
export function serveOutbox(server: FastifyInstance, store: Store): void {
  server.get('/outbox', (request, reply) => {
    if (!isFromThisMachine(request)) return reply.callNotFound();
    const messages = store.all<Message>(
      'SELECT kind, address, message, at FROM outbox ORDER BY id DESC LIMIT 50',
    );
    const rows = messages.map(
      ({ kind, address, message, at }) =>
        `<tr><td>${koreanTime(at).slice(11)}<td>${kind === 'phone' ? '📱' : '✉️'} ${escapeHtml(address)}<td>${escapeHtml(message).replace(/\d{6}/, '<strong>$&</strong>')}`,
    );
    const body =
      rows.length > 0
        ? `<table><tr><th>Korea time<th>To<th>Message${rows.join('')}</table>`
        : '<p>Nothing has been sent yet. Codes for phones and mail addresses appear here.</p>';
    return reply
      .type('text/html; charset=utf-8')
      .header('cache-control', 'no-store')
      .send(htmlPage('Outbox', body, { refresh: 3 }));
  });
}
