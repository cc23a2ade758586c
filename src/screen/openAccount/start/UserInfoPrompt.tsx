import { useRef } from 'react';
import { digitsIn, mobileIn } from '@/bank/digits';
import { digitsField } from '@/commons/ktv/digitsField';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { StepPage } from '@/domain/steps/StepPage';
import { useTranslation } from '@/i18n';
import { DateParts, type FieldHandle } from '../pieces/DateParts';
import { useUserInfo } from './useUserInfo';

/** Step 1: who wants the account. */
export default function UserInfoPrompt() {
  const { t } = useTranslation();
  const { form, errors, change, isFilled, confirm, asking } = useUserInfo();
  const mobile = useRef<FieldHandle>(null);
  const year = useRef<FieldHandle>(null);

  const field = (name: 'nationalCode' | 'mobileNumber', maxLength: number) => ({
    ...digitsField(),
    // What the bank checks is what the next steps go by.
    editable: !asking.isBusy,
    keyboardType: 'phone-pad' as const,
    maxLength,
    input: form[name],
    errorMessage: errors[name],
    onChangeText: (text: string) => change(name, digitsIn(text)),
  });

  return (
    <StepPage
      title={t('OpenAccount.userInfo')}
      footer={
        <KTVButton
          buttonText={t('OpenAccount.confirm')}
          disable={!isFilled}
          loading={asking.isBusy}
          onPress={confirm}
        />
      }
    >
      <KTVTextInput
        {...field('nationalCode', 10)}
        placeholder={t('OpenAccount.nationalCode')}
        next={mobile}
      />
      <KTVTextInput
        {...field('mobileNumber', 11)}
        reads={mobileIn}
        Ref={mobile}
        placeholder={t('OpenAccount.phoneNumber')}
        next={year}
      />
      <DateParts
        label="تاریخ تولد"
        placeholders={{ year: 'سال', month: 'ماه', day: 'روز' }}
        value={form}
        errors={errors}
        onChange={change}
        editable={!asking.isBusy}
        yearRef={year}
      />
      {asking.dialog}
    </StepPage>
  );
}
