/*
 * Collects the receivers of a Sayad cheque as a list of cards, and for a transfer also the IBAN
 * and a description. The page holds no form state: useAddReciever keeps the cards and the fields,
 * and an edit to a card goes back to it with the card's id. That hook also tells from the route's
 * params whether this is a transfer, and isTransfer then picks the texts and the extra fields. The
 * main button calls the hook's confirm and is disabled until canConfirm is true.
 */
import { StyleSheet, View } from 'react-native';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { CancelButton } from '@/commons/ktv/CancelButton';
import { FailureDialog } from '@/commons/ktv/FailureDialog';
import { FieldLink } from '@/commons/ktv/FieldLink';
import { HintBand } from '@/commons/ktv/HintBand';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { Screen } from '@/commons/ktv/Screen';
import { KeyboardScroll } from '@/commons/ui/KeyboardScroll';
import { FixedRow } from '@/commons/ui/Row';
import { InquiryFailure } from '@/domain/cheques/InquiryFailure';
import { KTVOwnerCard } from '@/domain/cheques/KTVOwnerCard';
import { ownerTitle } from '@/domain/cheques/OwnerCards';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import { type PageProps, useBackKey } from '@/state/navigation';
import { DESCRIPTION_LENGTH } from '../../writing/useChequeForm';
import { MAX_OWNERS } from './receiverRules';
import { type AddRecieverParams, useAddReciever } from './useAddReciever';

/** Asks to whom a Sayad cheque is passed on, or written. It sends nothing itself. */
export default function ChequeAddReciever({
  navigation,
  route,
}: PageProps<'chequeAddReciever', AddRecieverParams>) {
  const { t } = useTranslation();
  const inquiryLoading = useAppSelector(({ chequeInquiry }) => chequeInquiry.inquiryLoading);
  // The rest stays together as form: the field props, canConfirm, confirm and dismissRecieverErr.
  // Opening without params gives the hook an empty object.
  const { isTransfer, owners, recieverErr, ...form } = useAddReciever(route.params ?? {});
  // The back key is held during an inquiry, as the header's arrow and Cancel are, so the page
  // isn't left while an answer is due.
  useBackKey({ isHeld: inquiryLoading });

  // Cards are keyed by id but titled by index: if the second of three is removed, the third keeps
  // its input and takes the second title. The link for another card goes once MAX_OWNERS is
  // reached and returns after a removal. The placeholder and the other props stand after the
  // spread, so they win over any of the same name from the hook.
  return (
    <Screen>
      <BackHeader
        title={t(isTransfer ? 'ChequeScreen.recieverTransfer' : 'ChequeScreen.newCheque')}
        onBack={navigation.goBack}
        isHeld={inquiryLoading}
      />
      <KeyboardScroll>
        <HintBand text={t('ChequeScreen.addOwnerInfo')} />
        <View style={styles.content}>
          {owners.cards.map(({ id, idType, idCode, name }, index) => (
            <KTVOwnerCard
              key={id}
              title={ownerTitle(index)}
              idType={idType}
              input1={idCode}
              input2={name}
              setIdType={(value) => owners.change(id, { idType: value })}
              onChangeText1={(text) => owners.change(id, { idCode: text })}
              onChangeText2={(text) => owners.change(id, { name: text })}
              close={() => owners.remove(id)}
            />
          ))}
          {owners.cards.length < MAX_OWNERS && (
            <FieldLink icon="plus" text={t('ChequeScreen.newOwner')} onPress={owners.add} />
          )}
          {isTransfer && (
            <>
              <KTVTextInput
                {...form.ibanField}
                placeholder={t('addNewDestinationIbanScreen.iban')}
                keyboardType="numeric"
              />
              <KTVTextInput
                {...form.descriptionField}
                placeholder={t('ChequeScreen.description')}
                maxLength={DESCRIPTION_LENGTH}
                multiline
                align="start"
                style={styles.description}
              />
            </>
          )}
        </View>
      </KeyboardScroll>
      <FixedRow style={styles.buttons}>
        <CancelButton
          buttonText={t('ChequeScreen.cancel')}
          disable={inquiryLoading}
          onPress={() => navigation.goBack()}
          style={{ flex: 1 }}
        />
        <KTVButton
          buttonText={t(`ChequeScreen.${isTransfer ? 'confirmAndTransfer' : 'confirm'}`)}
          disable={!form.canConfirm}
          onPress={form.confirm}
          style={{ flex: 2 }}
        />
      </FixedRow>
      <FailureDialog text={recieverErr} forceMessage onDismiss={form.dismissRecieverErr} />
      <InquiryFailure />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, gap: 12 },
  description: { height: 82 },
  buttons: { padding: 16, gap: 12 },
});
