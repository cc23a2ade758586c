/*
 * Puts together the home page of the digital cheque books from two hooks, one for the accounts and
 * the chosen account's books, the other for a request for a further book. The chosen account feeds
 * both the summary and the request. Below the row of accounts the page shows either the request
 * form, a failed reading or the books. The smaller components in the file receive the whole result
 * of the first hook and keep little state of their own.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ChequeBooks } from '@/api/answers/cheques';
import { ChequeInfoItem } from '@/commons/chequeKit';
import { ButtonsSection } from '@/commons/components/ButtonsSection';
import { Carousel } from '@/commons/components/Carousel';
import { ModalMessage } from '@/commons/ktv/ModalMessage';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { useBalance } from '@/domain/records/useBalance';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { ChequePage, Step } from '../../../pieces/ChequePage';
import { Heading } from '../../../pieces/Heading';
import { LoadFailed, Waiting } from '../../../pieces/Waiting';
import { AddTile, ChequeBookBox, TileRow } from '../ChequeBookBox';
import { TextLink } from '../TextLink';
import { ChequeAccountBox } from './ChequeAccountBox';
import { ChequeStatus } from './ChequeStatus';
import { OptionsModal } from './OptionsModal';
import { UpdateAccountForm } from './UpdateAccountForm';
import { useBookRequest } from './useBookRequest';
import { useDigitalChequeBook } from './useDigitalChequeBook';

type Home = ReturnType<typeof useDigitalChequeBook>;

/** The digital cheque books of the current accounts, and the request for a further one. */
export default function DigitalChequeBook({ navigation }: PageProps<'digitalChequeBook'>) {
  const { t } = useTranslation();
  const home = useDigitalChequeBook();
  const { account, summary } = home;
  // Called whether or not the form is open, since hooks may not be called conditionally and the
  // entries live in it. The account may still be undefined here; submitting then does nothing.
  const request = useBookRequest(account);
  // Either reading raises the waiting layer. The same flag holds back the warning below, so that
  // it appears after the accounts have been read again and not during the reading.
  const isLoading = home.accountLoading || summary.isLoading;

  // False while the form is closed, which leaves the step without buttons in its footer.
  const requestButtons = request.isOpen && (
    <View style={[styles.inset, { flex: 1 }]}>
      <ButtonsSection
        submitText={t('common.submit')}
        disabled={request.isSubmitButtonDisabled}
        loading={request.isSending}
        onSubmit={request.submit}
        onCancel={request.close}
      />
    </View>
  );

  // The order of the cases matters. A known account comes first, so the page stays in place while
  // the accounts are read again. Without one, nothing is drawn during loading, then a failure
  // offers a retry. What remains is a customer without a current account, who gets the note and
  // the update button. Inside the first case an open form comes before a failed summary, so a
  // failed reading does not take the form away.
  return (
    <ChequePage
      title={t(request.isOpen ? 'common.addRequest' : 'dashboard.cheque.chequeBook')}
      hasTabs={!request.isOpen}
    >
      {account ? (
        <View style={styles.edgeToEdge}>
          <Step footer={requestButtons}>
            <Accounts home={home} />
            <View style={styles.inset}>
              {request.isOpen ? (
                <UpdateAccountForm request={request} />
              ) : summary.failure ? (
                <>
                  <BooksHeading home={home} />
                  <LoadFailed text={summary.failure} onRetry={summary.ask} />
                </>
              ) : (
                summary.answer && <Books summary={summary.answer} home={home} onAdd={request.open} />
              )}
            </View>
          </Step>
        </View>
      ) : home.accountLoading ? null : home.accountsFailure ? (
        <LoadFailed text={home.accountsFailure} onRetry={home.loadAccounts} />
      ) : (
        <>
          <Note text={t('dashboard.cheque.emptyCurrentAccount')} />
          <ButtonsSection
            submitText={t('dashboard.cheque.updateAccount')}
            cancelText={t('common.goBack')}
            onSubmit={home.handleUpdate}
            onCancel={navigation.goBack}
          />
        </>
      )}
      <ModalMessage
        type="message"
        isModalVisible={home.isWarningOpen && !isLoading}
        title={t('common.pageTitles.help')}
        message={t('dashboard.cheque.emptyDigitalCheckWarning')}
        onDismiss={home.handleCloseWarning}
      />
      <Waiting isOpen={isLoading || request.isSending} />
      {request.dialog}
    </ChequePage>
  );
}

/**
 * The row of cards with a single balance hook and a single options sheet. The sheet belongs to the
 * chosen account and is drawn only when there is one; its refresh reads that account's books
 * again.
 */
function Accounts({ home }: { home: Home }) {
  const { t } = useTranslation();
  const balance = useBalance('account');
  const [showModal, setShowModal] = useState(false);
  return (
    <>
      <View style={styles.inset}>
        <Heading title={t('common.account')} />
      </View>
      <Carousel
        data={home.accounts}
        index={home.selectedAccountIndex}
        setIndex={home.setSelectedAccountIndex}
        minHeight={0}
        renderItem={({ item }) => (
          <ChequeAccountBox
            key={item.number}
            account={item}
            handleOpenModal={() => setShowModal(true)}
            getBalance={() => balance.update(item.id)}
            getBalanceLoading={balance.loading}
          />
        )}
      />
      {home.account && (
        <OptionsModal
          account={home.account}
          isOpen={showModal}
          onClose={() => setShowModal(false)}
          onRefresh={home.summary.ask}
        />
      )}
    </>
  );
}

/**
 * Stands above the list of books and also above a failed reading, so earlier requests can be
 * followed up even when the books could not be read.
 */
function BooksHeading({ home }: { home: Home }) {
  const { t } = useTranslation();
  const followUp = t('dashboard.cheque.requestFollowUp');
  return (
    <ChequeInfoItem
      title={t('dashboard.cheque.chequeBook')}
      renderLeft={<TextLink text={followUp} onPress={home.handleShowAllChequeBooksRequest} />}
    />
  );
}

/**
 * Drawn only with an answer. The counters show in either case, but a missing list and an empty one
 * are treated alike, with a note and two buttons. The tile that opens the request form stands at
 * the end of a list that has books; the button under the note instead reads the accounts again and
 * opens the warning.
 */
function Books({ summary, home, onAdd }: { summary: ChequeBooks; home: Home; onAdd: () => void }) {
  const { t } = useTranslation();
  return (
    <>
      <ChequeStatus summary={summary} />
      {summary.chequeDigitalSeries?.length ? (
        <>
          <BooksHeading home={home} />
          <TileRow
            items={summary.chequeDigitalSeries}
            tile={(book) => <ChequeBookBox {...book} onPress={() => home.handleOpenChequeBook(book)} />}
            last={<AddTile label={t('common.addRequest')} onPress={onAdd} />}
          />
        </>
      ) : (
        <>
          <Note text={t('dashboard.cheque.chequeBookEmpty')} />
          <ButtonsSection
            submitText={t('dashboard.cheque.registerChequeBook')}
            cancelText={t('dashboard.cheque.requestFollowUp')}
            onSubmit={home.handleUpdate}
            onCancel={home.handleShowAllChequeBooksRequest}
          />
        </>
      )}
    </>
  );
}

const Note = ({ text }: { text: string }) => (
  <Text align="center" color={colors.grayZambezi} style={{ paddingVertical: 24 }}>
    {text}
  </Text>
);

/**
 * The two 16s belong together: the negative margin widens the area by 16 on either side, and the
 * inset moves everything but the carousel back in by as much.
 */
const styles = StyleSheet.create({
  // The row of accounts is as wide as the screen.
  edgeToEdge: { flex: 1, alignSelf: 'stretch', marginHorizontal: -16 },
  inset: { paddingHorizontal: 16 },
});
