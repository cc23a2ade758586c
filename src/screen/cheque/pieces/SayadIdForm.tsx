import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ButtonsSection } from '@/commons/components/ButtonsSection';
import { EmptyState } from '@/commons/components/EmptyState';
import { useTranslation } from '@/i18n';
import { SAYAD_ID_LENGTH } from '../chakadFormHelpers';
import { Step } from './ChequePage';
import { SayadIdField } from './fields';
import type { Inquiry } from './useInquiry';

type Props = {
  inquiry: Inquiry;
  notice?: string;
  /** Between the notice and the id. */
  heading?: ReactNode;
  /** The bank judges an id that is too long. */
  takesLonger?: boolean;
  /** Unless given, the button waits for all digits of the id. */
  isReady?: boolean;
  /** More fields, under the id. */
  children?: ReactNode;
};

/** Asks which cheque a page is about. */
export function SayadIdForm({
  inquiry,
  notice,
  heading,
  takesLonger,
  isReady = inquiry.sayyadId.length >= SAYAD_ID_LENGTH,
  children,
}: Props) {
  const { t } = useTranslation();
  return (
    <Step
      footer={
        <ButtonsSection
          submitText={t('common.inquiry')}
          disabled={!isReady}
          loading={inquiry.isLoading}
          onSubmit={inquiry.inquire}
          onCancel={inquiry.leave}
        />
      }
    >
      {(inquiry.failure || notice) && (
        <View style={{ marginBottom: 8 }}>
          {inquiry.failure ? (
            <EmptyState type="warning" title={t('common.listNotLoaded')} description={inquiry.failure} />
          ) : (
            <EmptyState type="info" description={notice} />
          )}
        </View>
      )}
      {heading}
      <SayadIdField value={inquiry.sayyadId} onChange={inquiry.setSayyadId} takesLonger={takesLonger} />
      {children}
    </Step>
  );
}
