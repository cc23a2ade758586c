/*
 * Joins the form for a new toll tag charge with the list of charges kept for repeating. The list
 * is asked for at opening and read from the store, from which it can be refreshed or thinned out
 * by deleting. A repeat skips the form: a tap carries its card, serial and amount straight to
 * `etcConfirmScreen`.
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
import { type PageProps, useAppNavigation } from '@/state/navigation';
import { selectUserEtcRepeatetiveList } from '@/state/selectors';
import { deleteRep, getRepList } from '../etcActions';
import type { EtcRepeatCharge } from '../etcSlice';
import { Charge } from './Charge';
import type { Start } from './useTagChargeForm';

/** Charge for anybody's toll tag, paid by one of the customer's cards. */
export default function ETCCharge({ route }: PageProps<'etcCharge', Start>) {
  const { t } = useTranslation();
  return (
    <FormAndRepeats
      title={t('ETC.etcCharge')}
      form={{ title: t('ETC.chargeTag'), content: <Charge {...route.params} /> }}
      repeats={{ title: t('ETC.repetitive'), content: <Repeats /> }}
    />
  );
}

/**
 * The customer's stored charges, with loading, failure and deletion shown around them.
 */
function Repeats() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // The entries come from the store, while `useOpeningLoad` only follows how the request went.
  const list = useAppSelector(selectUserEtcRepeatetiveList);
  // Deleting has a flag of its own, apart from `isLoading`, so the question can show its progress
  // without the list seeming to load.
  const isDeleting = useAppSelector(({ etc }) => etc.deleteEtcChargeRepLoading);
  const { isLoading, failure, load, reload, tell, dialog } = useOpeningLoad(() => dispatch(getRepList()));

  return (
    <RepetitiveList
      data={list}
      renderItem={(item, askToDelete) => <RepListItem item={item} onLongPress={askToDelete} />}
      isLoading={isLoading}
      failure={failure}
      onRefresh={load}
      refreshText={t('ETC.refreshRepList')}
      emptyText={t('CardLessCash.emptyWarning')}
      deleteQuestion={t('ETC.doYouConfirmToDelete')}
      isDeleting={isDeleting}
      onDelete={(id, closeQuestion) =>
        dispatch(deleteRep(id)).then((refusal) => {
          // The question is closed whatever the deletion came to, and before `tell`, so that a
          // refusal isn't shown on top of it.
          closeQuestion();
          tell(refusal);
        })
      }
      reload={reload}
      dialog={dialog}
    />
  );
}

/**
 * One stored charge: a press opens its confirmation, a long press asks whether to delete it.
 */
function RepListItem({ item, onLongPress }: { item: EtcRepeatCharge; onLongPress: () => void }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // For display only. The navigation below passes `item.serial` on unchanged, as the charge has to
  // be sent with the stored serial and not with converted digits.
  const serial = toFaDigit(item.serial);
  // Also just for the eye; `etcInfo` keeps the bare amount. An empty serial or amount is left out
  // of the card's name by the filter.
  const amount = inRials(item.amount);
  // Has the shape that the confirmation expects, with the card's number inside `selectedSource`.
  // `cardPassword` is absent, since a stored charge has no PIN, and `carPlate` is absent too.
  const etcInfo = {
    amount: item.amount,
    etcSerial: item.serial,
    selectedSource: { number: item.sourceCard },
  };

  return (
    <RepeatCard
      name={[serial, amount].filter(Boolean).join(' ')}
      needs={[item.sourceCard, item.serial, item.amount]}
      onPress={() => navigation.navigate('etcConfirmScreen', { etcInfo })}
      onLongPress={onLongPress}
    >
      <RepeatLine
        icon="olvana_icon"
        label={t('ETC.source')}
        value={item.sourceCard && isolate(displayFormatNumber(item.sourceCard))}
      />
      <RepeatLine icon="etc_tag" label={t('ETC.etcSerial')} value={serial} />
      <RepeatLine icon="coins" label={t('ETC.chargeAmount')} value={amount} />
    </RepeatCard>
  );
}
