import { storage } from '../storage';

const KEY = 'liveDevice';
let name: Promise<string> | undefined;

/** The lasting name under which the back end knows this device. */
export function deviceName(): Promise<string> {
  return (name ??= readOrMake());
}

async function readOrMake(): Promise<string> {
  const made = `${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}`;
  try {
    const kept = await storage.getItem(KEY);
    if (kept) return kept;
    await storage.setItem(KEY, made);
  } catch {
    // Without storage the name lasts until the app closes.
  }
  return made;
}
