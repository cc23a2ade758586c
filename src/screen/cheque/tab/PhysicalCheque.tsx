/*
 * Builds the menu for paper cheques, with a sheet for the inquiry services. Most entries simply
 * open a page. Registration first empties the stored cheque, and confirming and transferring share
 * one inquiry page, told apart by `type`.
 */
import { useState } from 'react';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { inquiryServiceList } from '../chakadServiceLists';
import { dashboardChequeActions } from '../digitalChequeSlice';
import { BaseSelectSheet } from './BaseSelectSheet';
import { ChequeMenu } from './ChequeMenu';

/**
 * The `code` of the service that goes by another name here than in the shared list.
 */
const ISSUER_STATUS = 6;

/** What can be done with paper cheques. */
export function PhysicalCheque() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const [isChoosing, setChoosing] = useState(false);

  function register() {
    // The registration form takes its first values from this state, so without the reset it would
    // open with the previous cheque's fields. It has to happen before the navigation.
    dispatch(dashboardChequeActions.setRegistrationChequeInfo({}));
    navigation.navigate('newCheque');
  }
  // Returns a handler, so `inquire('confirm')` in the entries below opens nothing until it is
  // pressed.
  const inquire = (type: 'confirm' | 'transfer') => () => navigation.navigate('inquiry', { type });

  return (
    <>
      <ChequeMenu
        entries={[
          ['dashboard.cheque.chequeBook', 'ChequebookIcon', () => navigation.navigate('chequeBook')],
          ['dashboard.cheque.chequeRegisterInSayad', 'RegisterChequeIcon', register],
          ['dashboard.cheque.chequeConfirmInSayad', 'ChequeConfirmIcon', inquire('confirm')],
          ['dashboard.cheque.chequeTransferInSayad', 'ChequeTransferIcon', inquire('transfer')],
          ['dashboard.cheque.inquiryService', 'ChequeInquiryServiceIcon', () => setChoosing(true)],
        ]}
      />
      <BaseSelectSheet
        family="inquiry"
        items={inquiryServiceList.map(({ code, name }) => ({
          code,
          name: code === ISSUER_STATUS ? t('dashboard.cheque.chequeIssuerStatusInquiry') : name,
        }))}
        isOpen={isChoosing}
        onClose={() => setChoosing(false)}
      />
    </>
  );
}
