import { Alert } from 'react-native';
import { deviceLocale } from './deviceLocale';
import { os } from './os';

export const inDialogLanguage = (persian: string, english: string) =>
  deviceLocale().startsWith('fa') ? persian : english;

/**
 * In sandbox builds this alert plays the bank's own native modules, which they lack. Gives the index of the
 * chosen button, or -1 when the customer cancelled. Android has room for the first two choices only.
 */
export function askOnPhone(question: string, choices: string[]): Promise<number> {
  return new Promise((resolve) => {
    const offered = os === 'android' ? choices.slice(0, 2) : choices;
    Alert.alert(question, undefined, [
      { text: inDialogLanguage('انصراف', 'Cancel'), style: 'cancel', onPress: () => resolve(-1) },
      ...offered.map((text, index) => ({ text, onPress: () => resolve(index) })),
    ]);
  });
}
