import { setStringAsync } from 'expo-clipboard';

/** Rejects when the text was not copied. */
export async function copyText(text: string): Promise<void> {
  if (!(await setStringAsync(text))) throw new Error('The text was not copied');
}
