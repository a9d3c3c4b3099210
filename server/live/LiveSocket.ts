import type { WebSocket } from 'ws';
import {
  DocumentError,
  type DocumentAnswer,
  type DocumentRequest,
  DOCUMENTS,
  type Fields,
  type Refusal,
  type Target,
} from '../../src/platform/documents/protocol.ts';
import type { Pong, PushDelivery, Welcome } from '../../src/platform/live/protocol.ts';
import type { Follower } from './Listeners.ts';
import type { LiveServices } from './LiveServices.ts';
import type { PushDevice } from './PushTray.ts';
import { readDocumentRequest, readFrame, readHello, readPushRequest } from './requests.ts';
import type { Asker } from './Rule.ts';

// A connection that takes in less than it is sent is better opened anew: it catches up by itself.
const LONGEST_QUEUE = 8_000_000;
// Apps say something every 15 seconds.
const SILENT_FOR = 60_000;

/** One connection of one app. */
export class LiveSocket implements Follower, PushDevice {
  device = '';
  uid: number | null = null;
  writer = '';
  private token = '';
  private heardAt = Date.now();
  private readonly socket: WebSocket;
  private readonly services: LiveServices;
  private readonly host: string;

  constructor(socket: WebSocket, services: LiveServices, host: string) {
    this.socket = socket;
    this.services = services;
    this.host = host;
    socket.on('message', (data: Buffer) => {
      this.heardAt = Date.now();
      this.handle(data.toString());
    });
    socket.on('close', () => this.leave());
    socket.on('error', () => socket.terminate());
  }

  send(frame: Buffer): void {
    if (this.socket.bufferedAmount > LONGEST_QUEUE) this.socket.terminate();
    else this.socket.send(frame, { binary: false });
  }

  canSee(path: string, fields: Fields | undefined): boolean {
    const asker = this.asker();
    return asker !== undefined && this.services.access.canRead(asker, path, fields);
  }

  refuse(listener: number): void {
    this.answer({ type: 'refused', listener, refusal: this.forbidden() });
  }

  deliver(message: PushDelivery): void {
    this.transmit('push', message);
  }

  /** Ends a connection that fell silent, or whose session has ended: the app opens it again without one. */
  check(): void {
    if (Date.now() - this.heardAt > SILENT_FOR) this.socket.terminate();
    else if (this.device !== '' && this.findUid() !== this.uid) this.socket.close();
  }

  private handle(text: string): void {
    try {
      const { channel, body } = readFrame(text);
      if (channel === 'session' && this.device === '') this.enter(body);
      else if (this.device === '') this.socket.close(1008, 'the session comes first');
      else if (channel === 'ping')
        this.transmit('ping', { sent: Number(body), now: this.services.now() } satisfies Pong);
      else if (channel === 'push') this.handlePush(body);
      else if (channel === DOCUMENTS) this.handleDocuments(readDocumentRequest(body));
    } catch (error) {
      // Not the message itself: it may hold a token or a chat.
      console.warn(
        `live: closed a connection of player ${this.uid}: ${error instanceof Error ? error.name : 'error'}`,
      );
      this.socket.close(1008, 'not understood');
    }
  }

  private enter(body: unknown): void {
    const { device, token } = readHello(body);
    this.device = device;
    this.token = token ?? '';
    this.uid = this.findUid();
    this.transmit('session', { uid: this.uid, now: this.services.now() } satisfies Welcome);
    this.services.push.connect(this);
  }

  private findUid(): number | null {
    return (this.token && this.services.sessionOf(this.token)?.uid) || null;
  }

  private leave(): void {
    this.services.listeners.removeAll(this);
    this.services.push.disconnect(this);
    this.services.sockets.delete(this);
  }

  private handlePush(body: unknown): void {
    const request = readPushRequest(body);
    if (request.type === 'received') this.services.push.markReceived(this.device, request.messageId);
    else this.services.push[request.type](this.device, request.topic);
  }

  private handleDocuments(request: DocumentRequest): void {
    const { documents, listeners } = this.services;
    switch (request.type) {
      case 'listen': {
        const { listener, target } = request;
        this.writer = this.writerKey(request.writer);
        const found = this.find(target);
        if (!found) return this.refuse(listener);
        listeners.add(this, listener, target);
        return this.answer({
          type: 'snapshot',
          listener,
          documents: found,
          written: documents.lastCommitOf(this.writer),
        });
      }
      case 'unlisten':
        return listeners.remove(this, request.listener);
      case 'read': {
        const found = this.find(request.target);
        const outcome = found ? { documents: found } : { refusal: this.forbidden() };
        return this.answer({ type: 'read', read: request.read, ...outcome });
      }
      case 'commit':
        return this.answer({ type: 'committed', commit: request.commit, refusal: this.commit(request) });
    }
  }

  private find(target: Target) {
    const { access, documents } = this.services;
    const asker = this.asker();
    if (!asker) return undefined;
    if (typeof target !== 'string')
      return access.canRead(asker, target, undefined) ? documents.find(target) : undefined;
    const document = documents.read(target);
    return access.canRead(asker, target, document.fields ?? undefined) ? [document] : undefined;
  }

  private commit({
    writer,
    commit,
    writes,
    reads,
  }: DocumentRequest & { type: 'commit' }): Refusal | undefined {
    const asker = this.asker();
    if (!asker) return this.forbidden();
    this.writer = this.writerKey(writer);
    try {
      this.services.documents.commit({
        writes,
        reads,
        origin: { writer: this.writer, commit },
        check: (change) => this.services.access.judge(asker, change),
      });
      return undefined;
    } catch (error) {
      if (error instanceof DocumentError) return { code: error.code, message: error.message };
      throw error;
    }
  }

  // With the uid, so that nobody can pass as another player's app and count its commits as done.
  private writerKey(writer: string): string {
    return `${this.uid}:${writer}`;
  }

  private asker(): Asker | undefined {
    if (this.uid === null) return undefined;
    const { documents, facts, now } = this.services;
    return { uid: this.uid, facts, host: this.host, now: now(), document: (path) => documents.get(path) };
  }

  private forbidden(): Refusal {
    return {
      code: 'permission-denied',
      message: this.uid === null ? 'nobody is signed in' : 'not for this player',
    };
  }

  private answer(body: DocumentAnswer): void {
    this.transmit(DOCUMENTS, body);
  }

  private transmit(channel: string, body: unknown): void {
    this.socket.send(JSON.stringify({ channel, body }));
  }
}
