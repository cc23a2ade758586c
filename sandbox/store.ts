import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

/** Keeps the bank's state in one file; without a file it lives as long as the process. */
export function openStore(file?: string) {
  let stored = '';
  return {
    load(): Record<string, unknown> {
      if (!file || !existsSync(file)) return {};
      stored = readFileSync(file, 'utf8');
      try {
        return JSON.parse(stored);
      } catch {
        throw new Error(`${file} can't be read. Delete it to start with the demo customers' data.`);
      }
    },
    save(state: Record<string, unknown>) {
      if (!file) return;
      const text = JSON.stringify(state);
      if (text === stored) return;
      mkdirSync(dirname(file), { recursive: true });
      // Written beside it first: a bank stopped half-way keeps its former state.
      writeFileSync(`${file}.new`, text, { mode: 0o600 });
      renameSync(`${file}.new`, file);
      stored = text;
    },
  };
}
