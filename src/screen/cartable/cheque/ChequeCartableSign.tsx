/*
 * Draws the page on which a cheque's item is signed or rejected, with everything it shows and does
 * taken from `useChequeSign`. The route's params are checked first, then the summary, the
 * receivers and, for a rejection, the reason are laid out above two buttons. Confirming either
 * sends at once or opens the account sheet, whose own button then sends. Page and sheet share one
 * `sending` and one PIN from the hook, so neither keeps state of its own.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { toFaDigit } from '@/bank/digits';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { CancelButton } from '@/commons/ktv/CancelButton';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { OverlaySheet } from '@/commons/ktv/OverlaySheet';
import { Screen } from '@/commons/ktv/Screen';
import { FixedRow } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { InquiryFailure } from '@/domain/cheques/InquiryFailure';
import { Summary } from '@/domain/operation/Summary';
import { AccountPinField } from '@/domain/pin/AccountPinField';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import type { DecisionParams } from '../decision/decide';
import { RejectReasonField } from '../decision/RejectReasonField';
import { detailRows } from '../item/detailRows';
import { Receivers } from './Receivers';
import { type AccountSheetProps, useChequeSign } from './useChequeSign';

/** Signs or rejects the registration, acceptance or transfer of a Sayad cheque, and leads back to the list. */
export default function ChequeCartableSign({ route }: PageProps<'chequeSign', DecisionParams>) {
  // Any missing param renders nothing. The check sits outside `Decision` so that its hooks run
  // only with complete params, and are never called conditionally.
  const { type, item, detail, reloadLists } = route.params ?? {};
  return type && item && detail && reloadLists ? <Decision {...{ type, item, detail, reloadLists }} /> : null;
}

function Decision(params: DecisionParams) {
  const { t } = useTranslation();
  const { detail } = params;
  // Called once here and handed down, because a second call would give the sheet a separate PIN
  // and a separate sending.
  const page = useChequeSign(params);
  const { isAccepted, isRegistration, inquiryLoading, sending, leave } = page;

  // The left button depends on the service. For a registration it goes back, so it needs no cheque
  // id; for the others it looks the cheque up and is disabled while `sayyadId` is empty. Leaving
  // by the header is held during a lookup as well as during sending. Dismissing a failed lookup
  // leaves the page too.
  return (
    <Screen>
      <BackHeader
        title={t(isAccepted ? 'ConfirmScreen.confirmTransaction' : 'ConfirmScreen.cancelTransaction')}
        onBack={leave}
        isHeld={sending.isHeld || inquiryLoading}
      />
      <ScrollView tabIndex={0} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.part}>
        <Summary rows={detailRows(detail, 'ChequeScreen.accountNumber')} />
        <Receivers detail={detail} />
        {!isAccepted && <RejectReasonField {...page.reason} />}
      </ScrollView>
      <FixedRow style={styles.part}>
        <CancelButton
          buttonText={t(isRegistration ? 'ChequeScreen.return' : 'ChequeScreen.chequeInquery')}
          disable={sending.isHeld || !(isRegistration || detail.sayyadId)}
          loading={inquiryLoading}
          loadingColor={colors.orangeTheme}
          onPress={isRegistration ? leave : page.inquiry}
          style={styles.button}
        />
        <KTVButton
          buttonText={t('ChequeScreen.confirm')}
          disable={sending.isShut || !page.isReady}
          loading={sending.isSending}
          onPress={page.confirm}
          style={styles.button}
        />
      </FixedRow>
      <AccountSheet {...page.sheet} />
      <InquiryFailure onDismiss={leave} />
      {sending.dialog}
    </Screen>
  );
}

/**
 * Stays mounted and is shown by `isOpen`, with the PIN living in the hook. `onClose` may be called
 * while a request runs; the hook ignores it then, so the sheet doesn't have to check.
 */
function AccountSheet({ isOpen, pin, isReady, isSending, onConfirm, onClose }: AccountSheetProps) {
  const { t } = useTranslation();
  // Takes the number from `pin.accountInfo`, the same place the request takes it from, so the
  // title names the account that is sent.
  const title = t('ChequeScreen.accountNumberInfo', {
    AccountNumber: toFaDigit(pin.accountInfo.accountNumber),
  });
  return (
    <OverlaySheet
      isVisible={isOpen}
      closeModal={onClose}
      renderRight={() => (
        <Text weight="Bold" color={colors.blueDark}>
          {title}
        </Text>
      )}
    >
      <View style={[styles.part, styles.sheet]}>
        <Text color={colors.grayZambezi}>{t('ChequeScreen.enterAccountInfo')}</Text>
        <AccountPinField {...pin.fields} failureTitle={t('main.error')} />
        <KTVButton
          buttonText={t('main.confirm')}
          disable={!isReady}
          loading={isSending}
          onPress={onConfirm}
        />
      </View>
    </OverlaySheet>
  );
}

/**
 * `flex: 1` on both buttons gives them equal shares of the fixed row.
 */
const styles = StyleSheet.create({
  part: { padding: 16, gap: 12 },
  sheet: { width: '100%', gap: 16 },
  button: { flex: 1 },
});
