import { useState } from 'react';
import { Keyboard } from 'react-native';
import { StandalonePage } from '@/commons/components/StandalonePage';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { type PageProps, useBackKey } from '@/state/navigation';
import { transferMoneyActions } from '../transferMoney/transferMoneySlice';
import type { Result } from './ResultPanel';
import { TransactionReceiptViewer } from './TransactionReceiptViewer';

type Props = PageProps<'TransactionResultModal', { onClose: () => void; hasReceivers: boolean }>;

/** Where the smart transfer and the operations on digital cheques end. */
export default function TransactionResultModal({ navigation, route }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const receipt = useAppSelector(({ transferMoney }) => transferMoney.transactionReceipt);
  const isSuccessful = useAppSelector(({ transferMoney }) => transferMoney.transactionReceiptStatus);
  /** What the page goes on showing while it slides away, when the store is empty already. */
  const [parting, setParting] = useState<Result>();

  const close = () => {
    if (parting) return;
    setParting({ receipt, isSuccessful });
    // The next operation must not open on this one's receipt.
    dispatch(transferMoneyActions.transactionReceipt({ data: {} }));
    dispatch(transferMoneyActions.setTransactionReceiptStatus(false));
    route.params?.onClose?.();
    // `onClose` may have left for another page, which must stay.
    if (navigation.isFocused()) navigation.goBack();
  };

  useOnOpen(() => Keyboard.dismiss());
  useBackKey({ onPress: close });

  return (
    <StandalonePage title={t('transactionResult.transactionReceipt')} navigation={navigation} onBack={close}>
      <TransactionReceiptViewer
        {...(parting ?? { receipt, isSuccessful })}
        hasReceivers={route.params?.hasReceivers}
        onClose={close}
      />
    </StandalonePage>
  );
}
