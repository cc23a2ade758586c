/*
 * Finds a cheque's holders from its id, amount and due date and the type and code of a person. The
 * hook keeps the typed items together with the inquiry, and this component ties them to fields.
 * Once an answer is there, the form gives way to the list of holders.
 */
import { View } from 'react-native';
import { digitsIn } from '@/bank/digits';
import { InputWithFloatingLable } from '@/commons/components/InputWithFloatingLable';
import { useTranslation } from '@/i18n';
import { PersonTypeField } from '../../persons/PersonTypeField';
import { usePersonLabels } from '../../persons/usePersonLabels';
import { Heading } from '../../pieces/Heading';
import { SayadIdForm } from '../../pieces/SayadIdForm';
import type { HandOver } from '../../reads';
import { ChequeAmountField, DueDateField } from '../../writing/chequeFields';
import { AnswerStep } from '../AnswerStep';
import { Holders } from './Holders';
import { useInquiryBasedOnChequeItems } from './useInquiryBasedOnChequeItems';

/** Tells a cheque's holders to whoever knows what is written on it. */
export function InquiryBasedOnCheckItems({ sayadId }: Partial<HandOver>) {
  const { t } = useTranslation();
  // `change` takes an item's name and returns the setter for it, so `change('amount')` can be
  // given straight to a field. `isComplete` holds the button back until the items are filled in.
  const { inquiry, items, isComplete, change, startOver } = useInquiryBasedOnChequeItems(sayadId);
  // The label of the code field follows the chosen person type, so it has to be read from the
  // current items on each render.
  const { codeLabel } = usePersonLabels(items.idType);

  // Returning calls `startOver` from the hook and not `inquiry.back`, since the items are kept
  // beside the inquiry.
  if (inquiry.answer)
    return (
      <AnswerStep onReturn={startOver}>
        <Holders persons={inquiry.answer.holders} />
      </AnswerStep>
    );

  // The code passes through `digitsIn` before it is stored, so the state and the request hold the
  // same cleaned text.
  return (
    <SayadIdForm
      inquiry={inquiry}
      notice={t('dashboard.cheque.inquiryServiceMenu.inquiryBasedOnChequeItemsMessage')}
      heading={<Heading title={t('dashboard.cheque.chequeItems')} icon="DashboardChequeIcon" />}
      isReady={isComplete}
    >
      <ChequeAmountField value={items.amount} onChange={change('amount')} />
      <DueDateField
        label={t('dashboard.cheque.dueDate')}
        value={items.dueDate}
        onChange={change('dueDate')}
      />
      <PersonTypeField value={items.idType} onChange={change('idType')} />
      <View style={{ marginVertical: 8 }}>
        <InputWithFloatingLable
          placeholder={`${codeLabel} ${t('dashboard.cheque.holder').trim()}`}
          value={items.idCode}
          keyboardType="number-pad"
          onChangeText={(text) => change('idCode')(digitsIn(text))}
        />
      </View>
    </SayadIdForm>
  );
}
