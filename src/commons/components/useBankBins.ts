import { BankUtilities } from '@/bank/bankUtilities';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import type { BankBins } from '@/state/slices/common';

const none: BankBins[string] = { key: '', farsiName: '', englishName: '' };

/** The bank of a card, by the card's first six digits. */
export function useBankBins() {
  const { byLanguage } = useTranslation();
  const bankBins = useAppSelector(({ common }) => common.bankBins);

  /** Nothing for a bank that isn't known, or while the banks are not loaded. */
  const getBankItemByBankBin = (cardNumber?: string | null): BankBins[string] | undefined =>
    cardNumber ? BankUtilities.getBankItemByBankBin(cardNumber, bankBins) : none;
  const getBankNameByLang = (cardNumber?: string | null) =>
    getBankItemByBankBin(cardNumber)?.[byLanguage('farsiName', 'englishName')];

  return { getBankItemByBankBin, getBankNameByLang };
}
