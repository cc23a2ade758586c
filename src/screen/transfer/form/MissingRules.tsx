/*
 * Asks for the transfer rules when it opens, and offers the same request as a link in case they
 * don't come.
 */
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { FieldLink } from '@/commons/ktv/FieldLink';
import { transferMoneyActions } from '@/domain/operation/transferMoney/transferMoneySlice';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

/** Stands where the account's PIN may belong, while the bank hasn't said whether it is needed. */
export function MissingRules() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { smartPage, rules } = useAppSelector(({ transferMoney }) => transferMoney.loading);
  // Either request disables the link, so a press can't start another meanwhile. Once neither runs,
  // the text speaks of the connection and the link can be pressed.
  const isLoading = smartPage || rules;
  const load = () => dispatch(transferMoneyActions.setConfigs({}, { sagas: true }));

  useOnOpen(load);

  return (
    <FieldLink
      icon="refresh"
      text={t(isLoading ? 'common.loadingData' : 'common.noInternet')}
      disabled={isLoading}
      onPress={load}
    />
  );
}
