import type { Changes, Content, WriteBatch } from './contract';
import { encodeFields } from './encoding';
import type { Write } from './writes';

/** Gathers writes until they are committed together. */
export class WriteList implements WriteBatch {
  private readonly writes: Write[] = [];
  private readonly send: (writes: readonly Write[]) => Promise<void>;

  constructor(send: (writes: readonly Write[]) => Promise<void>) {
    this.send = send;
  }

  set(path: string, content: Content, options?: { merge?: boolean }): this {
    this.writes.push({ type: 'set', path, fields: encodeFields(content), merge: options?.merge });
    return this;
  }

  update(path: string, changes: Changes): this {
    this.writes.push({ type: 'update', path, fields: encodeFields(changes) });
    return this;
  }

  delete(path: string): this {
    this.writes.push({ type: 'delete', path });
    return this;
  }

  isEmpty(): boolean {
    return this.writes.length === 0;
  }

  async commit(): Promise<void> {
    // An empty batch is no fault: callers build them in loops.
    if (!this.isEmpty()) await this.send(this.writes);
  }
}
