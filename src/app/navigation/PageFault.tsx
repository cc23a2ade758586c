import { useEffect, useState } from 'react';
import { untold } from '../../api/untold';
import { useTranslation } from '../../i18n';
import { returnFocus } from '../../platform/focus';
import { useAppSelector } from '../../state/hooks';
import { type AppNavigation, toLogin, toMain, useBackKey } from '../../state/navigation';
import { selectUid } from '../../state/selectors';
import type { RootState } from '../../store';
import { Way, WaysOn } from './WaysOn';

type Props = { navigation: AppNavigation; route: { name: string } };

/** The pages that tell how an operation has ended, and whether the one on show was refused. */
const isRefusalOn: Record<string, (state: RootState) => boolean> = {
  receiptScreen: ({ receipt }) => receipt.receiptDetails.isError,
  receiptCheque: ({ receipt }) => receipt.receiptDetails.isError,
  TransactionResultModal: ({ transferMoney }) => !transferMoney.transactionReceiptStatus,
  openAccountFinalReciept: () => false,
};

/**
 * Stands in the place of a page that can't be drawn. Where the page held an operation or its receipt, it tells
 * what is known of that, and leads past the filled form.
 */
export function PageFault({ navigation, route }: Props) {
  const { t } = useTranslation();
  const isLoggedIn = Boolean(useAppSelector(selectUid));
  const isRefusal = useAppSelector((state) => isRefusalOn[route.name]?.(state));
  const [orders] = useState(() => (navigation.isFocused() ? [...untold] : []));
  const [unanswered] = orders.find(([, stage]) => stage === 'unanswered') ?? [];
  const isOperation = orders.length > 0 || isRefusal !== undefined;

  const goHome = () => navigation.reset(isLoggedIn ? toMain : toLogin);
  useBackKey({ isHeld: isOperation, onPress: goHome });
  useEffect(() => returnFocus(), []);

  return (
    <WaysOn
      text={
        unanswered
          ? t(unanswered.unknownText ?? 'common.outcomeUnknown')
          : t(isOperation && !isRefusal ? 'common.acceptedUnseen' : 'common.pageFault')
      }
    >
      {!isOperation && navigation.canGoBack() ? (
        <Way text={t('common.goBack')} onPress={navigation.goBack} />
      ) : (
        <Way text={t('common.mainPage')} onPress={goHome} />
      )}
    </WaysOn>
  );
}
