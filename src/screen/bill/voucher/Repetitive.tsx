import { useState } from 'react';
import { inRials } from '@/bank/amounts';
import { displayFormatNumber } from '@/bank/bankDirectory';
import { toFaDigit } from '@/bank/digits';
import { operatorKeyOf } from '@/bank/operators';
import { RepeatCard, RepeatLine } from '@/commons/ktv/RepeatCard';
import { RepetitiveList } from '@/commons/ktv/RepetitiveList';
import { isolateNumbers } from '@/commons/ui/isolate';
import { Tabs } from '@/commons/ui/Tabs';
import { useOpeningLoad } from '@/domain/asking/useOpeningLoad';
import type { Charge } from '@/domain/payees/chargeRows';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import {
  selectUserVoucherRepeatetiveCardList,
  selectUserVoucherRepeatetiveDirectList,
} from '@/state/selectors';
import { deleteRep, getCardRep, getDirectRep } from './voucherRepActions';
import type { VoucherRepItem } from './voucherRepSlice';

type Kind = Charge['type'];

const lists = {
  topUp: {
    select: selectUserVoucherRepeatetiveDirectList,
    ask: getDirectRep,
  },
  voucher: {
    select: selectUserVoucherRepeatetiveCardList,
    ask: getCardRep,
  },
} as const;

/** The purchases that the customer has kept: a tap buys one again, a long press deletes it. */
export function Repetitive() {
  const { t } = useTranslation();
  const [selected, select] = useState<Kind>('topUp');

  return (
    <Tabs
      boxed
      tabs={(['topUp', 'voucher'] as const).map((key) => ({
        key,
        title: t(`Voucher.${key}`),
        content: <Records type={key} />,
      }))}
      selected={selected}
      onSelect={select}
      eager
    />
  );
}

function Records({ type }: { type: Kind }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { select, ask } = lists[type];
  const records = useAppSelector(select);
  const isDeleting = useAppSelector(({ voucherRep }) => voucherRep.deleteRepLoading);
  const { isLoading, failure, load, reload, tell, dialog } = useOpeningLoad(() => dispatch(ask()));

  return (
    <RepetitiveList
      data={records}
      renderItem={(item, askToDelete) => <ListItem type={type} item={item} onLongPress={askToDelete} />}
      isLoading={isLoading}
      failure={failure}
      onRefresh={load}
      refreshText={t('Voucher.updateRepetitiveList')}
      emptyText={t('Voucher.emptyWarning')}
      deleteQuestion={t('Voucher.doYouConfirmToDelete')}
      isDeleting={isDeleting}
      onDelete={(id, closeQuestion) => {
        closeQuestion();
        return dispatch(deleteRep(id)).then(tell);
      }}
      reload={reload}
      dialog={dialog}
    />
  );
}

function ListItem({
  type,
  item,
  onLongPress,
}: {
  type: Kind;
  item: VoucherRepItem;
  onLongPress: () => void;
}) {
  const { t, byLanguage } = useTranslation();
  const navigation = useAppNavigation();
  // The page's card pays, whichever paid the first time.
  const selectedCard = useAppSelector(({ voucherTopUp }) => voucherTopUp.selectedCard);
  const isTopUp = type === 'topUp';
  const amount = inRials(item.amount);
  // The bank may keep a single voucher without its number, as the form has ordered it.
  const numberOfVoucher = Number(item.count) || undefined;
  const number = toFaDigit(numberOfVoucher ?? 1);
  const count = byLanguage(`${number} ${t('main.number')}`, number);
  const mobile = toFaDigit(item.mobile ?? '');

  const data: Charge = {
    type,
    selectedOperator: { name: item.typeName, key: operatorKeyOf(item.type), voucherType: item.type },
    selectedCard,
    amount: item.amount ?? '',
    ...(isTopUp ? { mobileNumber: item.mobile } : { numberOfVoucher }),
  };

  return (
    <RepeatCard
      name={[item.typeName, isTopUp ? mobile : count, amount].filter(Boolean).join(' ')}
      needs={isTopUp ? [item.amount, item.mobile] : [item.amount]}
      onPress={() => navigation.navigate('voucherConfirm', { data })}
      onLongPress={onLongPress}
    >
      <RepeatLine
        icon="olvana_icon"
        label={t('Voucher.source')}
        value={item.pan && isolateNumbers(displayFormatNumber(item.pan))}
      />
      <RepeatLine icon="mobile" label={item.typeName} value={isTopUp ? mobile : amount} />
      {isTopUp ? (
        <RepeatLine icon="coins" label={t('Voucher.chargeAmount')} value={amount} />
      ) : (
        <RepeatLine icon="voucher" label={t('Voucher.number')} value={count} />
      )}
    </RepeatCard>
  );
}
