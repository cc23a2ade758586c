import { PageFailure } from '@/domain/asking/PageFailure';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { hideStatementModal } from './statementActions';

/** The request page lies under the list, and both have this dialog: the one in front shows it. */
export function StatementFailure() {
  const dispatch = useAppDispatch();
  const failure = useAppSelector(({ statement }) => statement.getDetailsError);
  return <PageFailure text={failure} onDismiss={() => dispatch(hideStatementModal())} />;
}
