/*
 * Draws the PIN input that suits the paying source, a card or an account, from the state that the
 * caller holds in `pin`. An account's label tells whether a code or its password is wanted.
 */
import { AccountPinField } from '@/domain/pin/AccountPinField';
import { CardPinFields } from '@/domain/pin/CardPinFields';
import type { PinLook } from '@/domain/pin/pinLook';
import { useTranslation } from '@/i18n';
import type { BillPin } from './useBillPin';

export function BillPinField({ pin, ...look }: { pin: BillPin } & PinLook) {
  const { t } = useTranslation();
  if (pin.byCard)
    return <CardPinFields {...pin.card.fields} {...look} smsOnly placeholder={t('Bill.secondPass')} />;
  const { fields } = pin.account;
  return (
    <AccountPinField
      {...fields}
      {...look}
      placeholder={t(fields.isCode ? 'Bill.otpPassword' : 'Bill.accountPassword')}
    />
  );
}
