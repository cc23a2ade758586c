import { useState } from 'react';
import { Text } from '../../../../commons/ui/Text';
import { colors } from '../../../../commons/ui/theme';
import { Confirmation } from '../../../../domain/operation/Confirmation';
import { Summary } from '../../../../domain/operation/Summary';
import { showReceipt } from '../../../../domain/operation/showReceipt';
import { useTranslation } from '../../../../i18n';
import { useAppDispatch, useAppSelector } from '../../../../state/hooks';
import type { PageProps } from '../../../../state/navigation';
import { bookRows, requestChequeBook } from '../paperOperations';

type Props = PageProps<'chequeBookConfirm', { clearForm: () => void }>;

export default function ChequeBookConfirmScreen({ navigation, route }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // The form is emptied while this page still slides away.
  const [request] = useState(useAppSelector((state) => state.requestChequeBook.requestChequeData));
  if (!request) return null;

  return (
    <Confirmation
      title={t('ChequeScreen.confirmTransaction')}
      cancelText={t('ChequeScreen.back')}
      send={() => dispatch(requestChequeBook(request))}
      onUnknown={route.params?.clearForm}
      onReceipt={() => {
        showReceipt(navigation);
        route.params?.clearForm?.();
      }}
    >
      <Text align="center" weight="Bold" color={colors.blueDark}>
        {t('ChequeScreen.requestChequebookConfirmation')}
      </Text>
      <Summary rows={bookRows(request)} />
    </Confirmation>
  );
}
