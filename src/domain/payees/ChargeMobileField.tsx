import type { ComponentProps } from 'react';
import { FieldLink } from '@/commons/ktv/FieldLink';
import { MobileNumberField } from '@/domain/people/MobileNumberField';
import { useTranslation } from '@/i18n';
import { secureStorage } from '@/storage';

/** The number to be charged: typed, the phone's own, or a contact's. It needs no login. */
export function ChargeMobileField(field: ComponentProps<typeof MobileNumberField>) {
  const { t } = useTranslation();
  const takeOwn = async () => field.onChange((await secureStorage.getItem('mobileNumber')) ?? '');
  return (
    <MobileNumberField
      placeholder={t('Voucher.mobileNumber')}
      link={<FieldLink icon="simCard" text={t('Voucher.myPhoneNumber')} onPress={takeOwn} />}
      {...field}
    />
  );
}
