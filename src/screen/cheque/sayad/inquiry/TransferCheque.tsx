/*
 * Shows one Sayad cheque and chooses the actions under it from three things: the route's type, the
 * cheque's status, and whether an earlier request is still in doubt. The data and the sending come
 * from useChequeDetails; this page keeps no copy of them. Accepting and rejecting go through
 * decide, whose dialog is drawn here as sending.dialog, while a transfer only opens
 * chequeAddReciever with the id. When a fresh inquiry replaces the cheque, its status is read
 * again and the buttons follow.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { toFaDigit } from '@/bank/digits';
import { BackIcon } from '@/commons/ktv/BackHeader';
import { FieldLink } from '@/commons/ktv/FieldLink';
import { FullScreenLoading } from '@/commons/ktv/FullScreenLoading';
import { HintBand } from '@/commons/ktv/HintBand';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVHeader } from '@/commons/ktv/KTVHeader';
import { KTVIconButton } from '@/commons/ktv/KTVIconButton';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { KTVTextTilte } from '@/commons/ktv/KTVTextTilte';
import { Screen } from '@/commons/ktv/Screen';
import { FixedRow } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useSpin } from '@/commons/ui/useSpin';
import { InquiryFailure } from '@/domain/cheques/InquiryFailure';
import { OwnerCards } from '@/domain/cheques/OwnerCards';
import { useTranslation } from '@/i18n';
import { useScreenWidth } from '@/platform/screen';
import type { PageProps } from '@/state/navigation';
import { ChequeFacts } from './ChequeFacts';
import { ACCEPT, REJECT } from './sayadOperations';
import { useChequeDetails } from './useChequeDetails';

/** "book" is for reading only. */
type Params = { sayyadId: string; type: 'book' | 'confirm' | 'transfer' };
type Props = PageProps<'inquiryDetails' | 'inquiryDetailsModal', Params>;

const HELD = '1';
/**
 * Statuses are compared as strings. With either of these the reject and accept buttons and the
 * explanation field can appear; HELD leads to the transfer button instead.
 */
const AWAITS_RECEIVER = ['7', '8'];

/** A Sayad cheque, and what its status allows: to accept or reject it, or to pass it on. */
export default function TransferCheque({ navigation, route }: Props) {
  const { t } = useTranslation();
  const { sayyadId = '', type } = route.params ?? {};
  // cheque is null when the inquired cheque in the state has another id than this route, so a
  // cheque left from elsewhere isn't shown under this title.
  const { cheque, isInDoubt, inquiryLoading, explanation, setExplanation, sending, decide, refresh } =
    useChequeDetails(sayyadId);
  const spin = useSpin(inquiryLoading);
  const isBusy = inquiryLoading || sending.isSending;
  // The title stands in the middle only where the whole Sayad id still fits.
  const hasRoom = useScreenWidth() >= CENTRED_FROM;
  const mayAct = type !== 'book';
  // Without a cheque this is the text 'undefined', which matches no status, so only the return
  // button is offered.
  const status = String(cheque?.chequeStatus);
  const isAwaited = AWAITS_RECEIVER.includes(status);
  // Doubt takes the action buttons away, lest the same thing be sent twice. The refresh button
  // hangs on mayAct alone and stays, since a fresh inquiry is what settles the doubt.
  const canAct = mayAct && !isInDoubt;

  // The last case, return, catches the rest: reading only, doubt, no cheque, or a status not named
  // above.
  const buttons =
    canAct && status === HELD ? (
      <KTVButton
        buttonText={t('ChequeScreen.transferCheque')}
        onPress={() => navigation.navigate('chequeAddReciever', { type: 'transfer', sayyadId })}
      />
    ) : canAct && isAwaited ? (
      <FixedRow style={styles.buttons}>
        <KTVButton
          buttonText={t('ChequeScreen.reject')}
          color={colors.red}
          disable={sending.isShut}
          onPress={() => decide(REJECT)}
          style={styles.button}
        />
        <KTVButton
          buttonText={t('ChequeScreen.ConfirmBtn')}
          disable={sending.isShut}
          onPress={() => decide(ACCEPT)}
          style={styles.button}
        />
      </FixedRow>
    ) : (
      <KTVButton buttonText={t('ChequeScreen.return')} onPress={() => navigation.goBack()} />
    );

  // An inquiry hides the facts and the buttons until it ends, but sending leaves them in place
  // under the loading cover. InquiryFailure and the dialog stand outside these conditions, so they
  // stay mounted in both cases.
  return (
    <Screen>
      <KTVHeader
        rotate={false}
        style={{ backgroundColor: colors.grayHeader }}
        leftView={
          <View style={mayAct && hasRoom && styles.end}>
            <BackIcon onBack={navigation.goBack} isHeld={isBusy} />
          </View>
        }
        centerView={
          <View style={styles.titles}>
            <KTVTextTilte text={t('ChequeScreen.transferTitle')} style={styles.title} />
            <KTVTextTilte text={toFaDigit(sayyadId)} style={styles.title} />
          </View>
        }
        rightView={
          mayAct && (
            <KTVIconButton
              icon="refresh"
              text={t('ChequeScreen.refreshInqury')}
              disable={isBusy}
              onPress={refresh}
              iconStyle={spin}
              style={styles.refresh}
              textColor={{ enable: colors.white, disable: colors.grayDark }}
            />
          )
        }
      />
      {type === 'confirm' && canAct && status === HELD && <HintBand text={t('ChequeScreen.transferInfo')} />}
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.part}>
        {cheque && !inquiryLoading && (
          <>
            <ChequeFacts cheque={cheque} />
            <OwnerCards owners={cheque.wsrecieverInquiryType} />
            <OwnerCards owners={cheque.transferRecieverInquiryType} />
            {isAwaited && <Explanation value={explanation} onChange={setExplanation} />}
          </>
        )}
      </ScrollView>
      {!inquiryLoading && (
        <View style={styles.part}>
          {isInDoubt && (
            <Text align="center" size={fonts.smallFont} color={colors.darkOrange}>
              {t('common.chequeUnknown')}
            </Text>
          )}
          {buttons}
        </View>
      )}
      <FullScreenLoading loading={isBusy} />
      <InquiryFailure />
      {sending.dialog}
    </Screen>
  );
}

/** Folded away at first. What was typed counts even when it is folded again. */
function Explanation({ value, onChange }: { value: string; onChange: (text: string) => void }) {
  const { t } = useTranslation();
  // An inquiry unmounts this field, while the text survives in useChequeDetails. Starting from
  // value opens the field again if something was typed, so the customer sees what will be sent.
  const [more, setMore] = useState(value !== '');
  return (
    <View>
      {more && (
        <KTVTextInput
          placeholder={t('ChequeScreen.explanation')}
          input={value}
          onChangeText={onChange}
          returnKeyType="done"
        />
      )}
      <FieldLink
        icon={more ? 'chevron-up' : 'chevron-down'}
        text={t(more ? 'ChequeScreen.closeDetails' : 'ChequeScreen.moreDetails')}
        onPress={() => setMore(!more)}
      />
    </View>
  );
}

/**
 * Given to the boxes on both sides of the header, since equal widths keep the title in the middle.
 * Below CENTRED_FROM the left box drops it: at 379 the title gets that room, at 380 it is centred.
 */
const END_WIDTH = 92;
const CENTRED_FROM = 380;

const styles = StyleSheet.create({
  end: { width: END_WIDTH, alignItems: 'flex-start' },
  // The icon has a margin of its own above it; the caption needs one too.
  refresh: { width: END_WIDTH, marginBottom: 8 },
  titles: { alignSelf: 'stretch', marginHorizontal: -12 },
  title: { fontSize: fonts.mediumFont, color: colors.white },
  part: { padding: 16, gap: 12 },
  buttons: { gap: 12 },
  button: { flex: 1 },
});
