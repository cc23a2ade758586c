import { keyValueStore } from './keyValueStore';
import { randomBytes } from './randomBytes';

/** A random text that stays the same in this browser. */
export async function keptId(key: string): Promise<string> {
  const kept = await keyValueStore.getItem(key);
  if (kept) return kept;
  const made = Array.from(randomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('');
  await keyValueStore.setItem(key, made);
  return made;
}
