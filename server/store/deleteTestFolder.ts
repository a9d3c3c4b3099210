import { rmSync } from 'node:fs';

/** Deletes the data of a test or a measurement. If that fails, the system deletes the temporary folder some day. */
export function deleteTestFolder(folder: string): void {
  try {
    rmSync(folder, { recursive: true, force: true });
  } catch {
    // Windows deletes no open files, and a closed database's file stays open until the memory of its statements is freed.
  }
}
