import type { Changes, Content, WriteBatch } from './contract';

/** Each method writes a single document, as a batch of its own. */
export abstract class SingleWrites {
  abstract newId(): string;
  abstract writeBatch(): WriteBatch;

  set(path: string, content: Content, options?: { merge?: boolean }): Promise<void> {
    return this.writeBatch().set(path, content, options).commit();
  }

  update(path: string, changes: Changes): Promise<void> {
    return this.writeBatch().update(path, changes).commit();
  }

  delete(path: string): Promise<void> {
    return this.writeBatch().delete(path).commit();
  }

  async add(collection: string, content: Content): Promise<string> {
    const id = this.newId();
    await this.set(`${collection}/${id}`, content);
    return id;
  }
}
