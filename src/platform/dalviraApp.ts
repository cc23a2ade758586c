import { nativeModule, notAvailable } from './nativeModule';

type DalviraModule = { getPass(cardNumber: string): Promise<string> };

/** The one-time-password app beside this one. */
export const Dalvira: DalviraModule = {
  /** The card's one-time second PIN. Rejects with a `code`, such as "NO_CARD_MATCHED". */
  getPass: async (cardNumber) => {
    const module = nativeModule<DalviraModule>('Dalvira');
    if (!module) throw notAvailable('Dalvira', 'NO_DALVIRA_INSTALLED');
    return module.getPass(cardNumber);
  },
};
