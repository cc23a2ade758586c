import { type Operator, operatorPicture } from '../../bank/operators';
import { useTranslation } from '../../i18n';
import { ListField } from './ListField';

type Props = {
  operatorList: Operator[];
  selectedOperator?: Operator;
  isLoading: boolean;
  /** The form's own state, since the return key of the mobile number opens the list too. */
  isOpen: boolean;
  onOpen: () => void;
  onClose: (operator?: Operator) => void;
};

export function OperatorField({ operatorList, selectedOperator, isLoading, ...list }: Props) {
  const { t } = useTranslation();
  return (
    <ListField
      {...list}
      placeholder={t('Voucher.operator')}
      header={t('Voucher.selectOperator')}
      items={operatorList}
      chosen={selectedOperator}
      look={(operator) => ({ key: operator.key, text: operator.name, picture: operatorPicture(operator) })}
      disabled={isLoading}
    />
  );
}
