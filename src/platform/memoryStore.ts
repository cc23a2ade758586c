/** Texts under text keys, for as long as the app runs. */
export function memoryStore() {
  const texts = new Map<string, string>();
  return {
    getItem: async (key: string): Promise<string | null> => texts.get(key) ?? null,
    setItem: async (key: string, text: string): Promise<void> => {
      texts.set(key, text);
    },
    removeItem: async (key: string): Promise<void> => {
      texts.delete(key);
    },
    getAllKeys: async (): Promise<string[]> => [...texts.keys()],
    clear: async (): Promise<void> => texts.clear(),
  };
}
