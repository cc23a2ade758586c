/*
 * Inquires how the people who drew a cheque stand: the sum of cheques under way, then the bounced
 * and cleared sums for each owner. Without an answer SayadIdForm asks for the id, with a waiting
 * sign over it during the request; with one, AnswerStep shows the result, and its return leads
 * back to the form.
 */
import { addCommas } from '@/bank/digits';
import { ChequeInfoBox } from '@/commons/chequeKit';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import { Heading } from '../../pieces/Heading';
import { SayadIdForm } from '../../pieces/SayadIdForm';
import { useInquiry } from '../../pieces/useInquiry';
import { Waiting } from '../../pieces/Waiting';
import { chakadOwnerChequeStatusInquiry } from '../../reads';
import { AnswerStep } from '../AnswerStep';

/** A sum that the bank leaves out is unknown, which is not the same as nothing. */
const sum = (rials?: number | null) =>
  rials === undefined || rials === null ? '-' : addCommas(String(rials));

/** The standing of a cheque's drawers. It begins on its empty form, also when it is opened from My Cheques. */
export function BouncedChequeInquiry() {
  const { t } = useTranslation();
  // The titles of person types come from the store. A type that isn't in the map leaves its row
  // without a value instead of breaking the page.
  const types = useAppSelector(({ customerType }) => customerType.mappedCustomerTypes);
  // No third argument is given, unlike in the other inquiries, so an id handed to this service
  // isn't picked up.
  const inquiry = useInquiry(chakadOwnerChequeStatusInquiry, (sayyadId) => ({ sayyadId }));
  if (!inquiry.answer)
    return (
      <>
        <SayadIdForm
          inquiry={inquiry}
          notice={t('dashboard.cheque.inquiryServiceMenu.bouncedChequeMessage')}
        />
        <Waiting isOpen={inquiry.isLoading} />
      </>
    );

  // The bank may leave the owners out. The empty list then drops the heading and the boxes, and
  // the sum under way remains; one owner gets the singular heading, two or more the plural.
  const owners = inquiry.answer.ownersInfo ?? [];
  // In the sums below null gives '-', while 0 is written as a number.
  return (
    <AnswerStep onReturn={inquiry.backToForm}>
      <Heading title={t('dashboard.cheque.management.inquiryResult')} icon="DashboardChequeIcon" />
      <ChequeInfoBox
        items={[{ key: t('dashboard.cheque.management.onGoingCheques'), value: sum(inquiry.answer.onGoing) }]}
      />
      {owners.length > 0 && (
        <Heading
          title={t(
            owners.length > 1
              ? 'dashboard.cheque.management.holdersInfo'
              : 'dashboard.cheque.management.holderInfo',
          )}
          icon="PeopleInfoIcon"
        />
      )}
      {owners.map(({ idType, idCode, bounced, cleared }) => (
        <ChequeInfoBox
          key={`${idType} ${idCode}`}
          items={[
            { key: t('common.typeOfPerson'), value: types[idType]?.title },
            { key: t('common.nationalCode'), value: idCode },
            { key: t('dashboard.cheque.management.bouncedCheques'), value: sum(bounced) },
            { key: t('dashboard.cheque.management.clearedCheques'), value: sum(cleared) },
          ]}
        />
      ))}
    </AnswerStep>
  );
}
