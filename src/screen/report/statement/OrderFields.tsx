/*
 * Shows the extra fields of an order report: the order type, and behind a toggle the bank and the
 * transaction state. The values live in the parent's form, and each choice goes up through change
 * as a partial form. The lists of order types and banks come from the store and are requested when
 * their field opens. The transaction states come with the chosen order type, so that field needs
 * no request of its own.
 */
import { ListField } from '@/commons/ktv/ListField';
import { Pressable } from '@/commons/ui/Pressable';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getBankList, getFilters } from './statementActions';
import type { Form } from './statementRequest';

/**
 * While isBusy is true the list fields are disabled, but the toggle for more details still works.
 */
type Props = { form: Form; change: (fields: Partial<Form>) => void; isBusy: boolean };

const nameOf = ({ name }: { name: string }) => name;

/** What a Paya or Satna report asks besides its period. */
export function OrderFields({ form, change, isBusy }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // Any other service key, or none, falls to the Satna list, so the parent has to show these
  // fields for order reports alone.
  const isPaya = form.selectedServiceType?.serviceKey === 'PayaReport';
  const orderTypes = useAppSelector(({ statement }) => (isPaya ? statement.payaTypes : statement.satnaTypes));
  const banks = useAppSelector(({ statement }) => statement.banks);
  // The state field stays disabled until an order type is chosen, since its items are that type's
  // transactionStatuses. The toggle passes nothing but isMore to change, so it asks for no change
  // to the values chosen in the hidden fields.
  return (
    <>
      <ListField
        placeholder={t('Statement.orderTypePlaceholder')}
        header={t('Statement.orderType')}
        items={orderTypes}
        chosen={form.selectedHavaleType}
        nameOf={nameOf}
        disabled={isBusy}
        onOpen={() => dispatch(getFilters())}
        onChoose={(selectedHavaleType) => change({ selectedHavaleType })}
      />
      {form.isMore && (
        <>
          <ListField
            placeholder={t('Statement.bankNamePlaceholder')}
            header={t('Statement.selectBankName')}
            items={banks}
            chosen={form.selectedBankType}
            nameOf={nameOf}
            disabled={isBusy}
            onOpen={() => dispatch(getBankList())}
            onChoose={(selectedBankType) => change({ selectedBankType })}
          />
          <ListField
            placeholder={t('Statement.transactionStatePlaceholder')}
            header={t('Statement.transactionState')}
            items={form.selectedHavaleType?.transactionStatuses ?? []}
            chosen={form.selectedTransactionType}
            nameOf={nameOf}
            disabled={isBusy || !form.selectedHavaleType}
            onChoose={(selectedTransactionType) => change({ selectedTransactionType })}
          />
        </>
      )}
      <Pressable aria-expanded={form.isMore} hitSlop={8} onPress={() => change({ isMore: !form.isMore })}>
        <Text size={fonts.smallFont} color={colors.orangeTheme} align="end">
          {t(form.isMore ? 'Statement.closeDetails' : 'Statement.moreDetails')}
        </Text>
      </Pressable>
    </>
  );
}
