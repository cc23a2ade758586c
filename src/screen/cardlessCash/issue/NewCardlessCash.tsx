/*
 * Puts the form for a new ticket and the list of repeatable requests on one page. The repeats are
 * read from the store, which the opening load fills and a deletion thins out. A press on a repeat
 * skips the form and opens the confirmation page with its card, mobile number and amount.
 */
import { inRials } from '@/bank/amounts';
import { displayFormatNumber } from '@/bank/bankDirectory';
import { toFaDigit } from '@/bank/digits';
import { RepeatCard, RepeatLine } from '@/commons/ktv/RepeatCard';
import { RepetitiveList } from '@/commons/ktv/RepetitiveList';
import { isolate } from '@/commons/ui/isolate';
import { useOpeningLoad } from '@/domain/asking/useOpeningLoad';
import { FormAndRepeats } from '@/domain/payees/FormAndRepeats';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { selectUserCardLessCashRepetetive } from '@/state/selectors';
import { deleteRep, getRepetitiveList } from './cardLessCashActions';
import type { CardlessRepeatItem } from './newCardLessCashSlice';
import { ReqCardLessCash } from './ReqCardLessCash';

/** A ticket with which somebody takes cash from a machine, without a card. */
export default function NewCardlessCash() {
  const { t } = useTranslation();
  return (
    <FormAndRepeats
      title={t('CardLessCash.cardlessCashReceiptIssuance')}
      form={{ title: t('CardLessCash.new'), content: <ReqCardLessCash /> }}
      repeats={{ title: t('CardLessCash.repetitive'), content: <Repeats /> }}
      eager
    />
  );
}

function Repeats() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // The rows come from the store and not from the answer of the load, so entries kept from before
  // are handed on even while a load runs or after it has failed.
  const list = useAppSelector(selectUserCardLessCashRepetetive);
  const { deleteRepLoading } = useAppSelector((state) => state.newCardLessCash);
  const { isLoading, failure, load, reload, tell, dialog } = useOpeningLoad(() =>
    dispatch(getRepetitiveList()),
  );

  return (
    <RepetitiveList
      data={list}
      renderItem={(item, askToDelete) => <RepetitiveListItem item={item} onLongPress={askToDelete} />}
      isLoading={isLoading}
      failure={failure}
      onRefresh={load}
      refreshText={t('CardLessCash.updateList')}
      emptyText={t('CardLessCash.emptyWarning')}
      deleteQuestion={t('CardLessCash.doYouConfirmToDelete')}
      isDeleting={deleteRepLoading}
      onDelete={(id, closeQuestion) => {
        // The question closes before the bank has answered. The row itself leaves the list only
        // when the slice handles the success action, and the outcome goes to `tell`.
        closeQuestion();
        return dispatch(deleteRep(id)).then(tell);
      }}
      reload={reload}
      dialog={dialog}
    />
  );
}

function RepetitiveListItem({ item, onLongPress }: { item: CardlessRepeatItem; onLongPress: () => void }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const mobile = toFaDigit(item.mobileNumber);
  const amount = inRials(item.amount);
  // Has the shape that the confirmation page reads. Both passwords are absent, so that page starts
  // with an empty receipt password and checks what is typed against the default bounds.
  const data = {
    amount: item.amount,
    selectedCard: { number: item.source },
    selectedMobileNumber: item.mobileNumber,
  };

  // The name joins the mobile number and the amount, leaving out an empty one so that no stray
  // space remains. `needs` gets the three raw values that a press passes on, not their formatted
  // texts.
  return (
    <RepeatCard
      name={[mobile, amount].filter(Boolean).join(' ')}
      needs={[item.source, item.mobileNumber, item.amount]}
      onPress={() => navigation.navigate('cardLessCashConfirmScreen', { data })}
      onLongPress={onLongPress}
    >
      <RepeatLine
        icon="olvana_icon"
        label={t('CardLessCash.card')}
        value={item.source && isolate(displayFormatNumber(item.source))}
      />
      <RepeatLine icon="mobile" label={t('CardLessCash.mobileNumber')} value={mobile} />
      <RepeatLine icon="coins" label={t('CardLessCash.amount')} value={amount} />
    </RepeatCard>
  );
}
