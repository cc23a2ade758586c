import { useIsFocused } from '@react-navigation/native';
import { ModalMessage } from '../../../commons/ktv/ModalMessage';
import { useTranslation } from '../../../i18n';
import { useAppDispatch, useAppSelector } from '../../../state/hooks';
import { hideStatementModal } from './statementActions';

/** The request page lies under the list, and both have this dialog: the one in front shows it. */
export function StatementFailure() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const failure = useAppSelector(
    ({ statement }) => statement.getDetailsError || statement.getAllowedStatementTypesError,
  );
  return (
    <ModalMessage
      isModalVisible={isFocused && !!failure}
      title={t('main.OPFailed')}
      message={failure || ''}
      onDismiss={() => dispatch(hideStatementModal())}
    />
  );
}
