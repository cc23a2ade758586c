/** Rejects when the browser refuses, as it does for a page that is neither https nor on this machine. */
export const copyText = async (text: string): Promise<void> => navigator.clipboard.writeText(text);
