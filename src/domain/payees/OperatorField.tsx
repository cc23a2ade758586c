/*
 * Shows the selected operator's name in a field and offers the others in a sheet. It keeps no
 * state: opening, closing and choosing are all passed to the parent, whose props then decide what
 * is drawn.
 */
import { type Operator, operatorPicture } from '@/bank/operators';
import { ChoiceField } from '@/commons/ktv/ChoiceField';
import { ChoiceSheet } from '@/commons/ktv/ChoiceSheet';
import { useTranslation } from '@/i18n';

type Props = {
  /**
   * The field can't be pressed while this is empty or still loading.
   */
  operatorList: Operator[];
  /**
   * The sheet is told the chosen one by name, so two operators of the same name couldn't be told
   * apart there.
   */
  selectedOperator?: Operator;
  isLoading: boolean;
  /** The form's own state, since the return key of the mobile number opens the list too. */
  isOpen: boolean;
  onOpen: () => void;
  onClose: () => void;
  onChoose: (operator: Operator) => void;
};

export function OperatorField({
  operatorList,
  selectedOperator,
  isLoading,
  isOpen,
  onOpen,
  onClose,
  onChoose,
}: Props) {
  const { t } = useTranslation();
  return (
    <>
      <ChoiceField
        placeholder={t('Voucher.operator')}
        value={selectedOperator?.name}
        icon="chevron-down"
        disabled={isLoading || !operatorList.length}
        onPress={onOpen}
      />
      <ChoiceSheet
        isOpen={isOpen}
        header={t('Voucher.selectOperator')}
        items={operatorList}
        nameOf={({ name }) => name}
        pictureOf={operatorPicture}
        chosenName={selectedOperator?.name}
        onChoose={onChoose}
        onClose={onClose}
      />
    </>
  );
}
