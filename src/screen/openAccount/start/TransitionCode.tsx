import { useState } from 'react';
import { digitsIn } from '@/bank/digits';
import { digitsField } from '@/commons/ktv/digitsField';
import { FormSheet } from '@/commons/ktv/FormSheet';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { InfoBox, StepPage } from '@/domain/steps/StepPage';
import { useTranslation } from '@/i18n';
import { useResume } from './useResume';

/** Goes on with an opening by its tracking code. */
export default function TransitionCode() {
  const { t } = useTranslation();
  const [id, setId] = useState('');
  const [nationalCode, setNationalCode] = useState('');
  const { asking, sms, status, ...resume } = useResume(id, nationalCode);
  // The code that is on its way belongs to these two values.
  const field = { ...digitsField(), maxLength: 10, editable: !asking.isBusy };

  return (
    <StepPage
      title={t('OpenAccount.transitionCodeHeader')}
      footer={
        <KTVButton
          buttonText={t('OpenAccount.confirm')}
          disable={id.length < 2 || nationalCode.length < 10}
          loading={asking.isBusy}
          onPress={resume.requestCode}
        />
      }
    >
      <InfoBox text={t('OpenAccount.transitionCodeInfo')} />
      <KTVTextInput
        {...field}
        placeholder="کد پیگیری"
        input={id}
        onChangeText={(text) => setId(digitsIn(text))}
      />
      <KTVTextInput
        {...field}
        placeholder="کد ملی"
        input={nationalCode}
        onChangeText={(text) => setNationalCode(digitsIn(text))}
      />
      <FormSheet isOpen={resume.isSheetOpen} title="لطفا کد تایید را وارد نمایید" onClose={resume.closeSheet}>
        <KTVTextInput
          {...sms.field}
          placeholder="کد تایید"
          buttonName="تلاش مجدد"
          dynPinStatus={status}
          onRequestCode={resume.requestCode}
          onPinTimerFinished={resume.endWait}
        />
        <KTVButton
          buttonText={t('OpenAccount.confirm')}
          disable={!sms.code}
          loading={asking.isBusy && status !== 'loading'}
          onPress={resume.confirm}
        />
      </FormSheet>
      {asking.dialog}
    </StepPage>
  );
}
