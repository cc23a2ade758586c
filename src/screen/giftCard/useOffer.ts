import { toFaDigit } from '@/bank/digits';
import { resourcesI18n } from '@/i18n';
import { useAppSelector } from '@/state/hooks';

/** The bank writes an id now as a number, now as a text. */
export const isSameId = (one: unknown, other: unknown) => String(one) === String(other);

export const amountText = (amount?: number) =>
  amount === undefined ? undefined : resourcesI18n.t('GiftCard.amount', { amount: toFaDigit(amount, true) });

/** Looks up what the bank offers. What it offers no more is undefined. */
export function useOffer() {
  const images = useAppSelector(({ gift }) => gift.images);
  const amounts = useAppSelector(({ gift }) => gift.amounts);
  const base = useAppSelector(({ user }) => user.configs?.giftCardImgBaseAddress);
  const pictureAt = (address?: string) => (base && address ? base + address : undefined);

  return {
    pictureAt,
    frameOf: (frameId?: number) => pictureAt(images.find(({ id }) => isSameId(id, frameId))?.address),
    amountOf: (amountId?: number) => amounts.find(({ id }) => isSameId(id, amountId))?.amount,
  };
}
