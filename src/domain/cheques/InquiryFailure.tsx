import { useIsFocused } from '@react-navigation/native';
import { ModalMessage } from '../../commons/ktv/ModalMessage';
import { useTranslation } from '../../i18n';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { closeModal } from './sayadChequeActions';

/** Tells why a Sayad inquiry has failed. Of all the open pages that draw it, only the one in front shows it. */
export function InquiryFailure({ onDismiss }: { onDismiss?: () => void }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isInFront = useIsFocused();
  const serverError = useAppSelector((state) => state.chequeInquiry.serverError);
  return (
    <ModalMessage
      isModalVisible={isInFront && Boolean(serverError)}
      title={t('main.OPFailed')}
      message={serverError}
      onDismiss={() => {
        dispatch(closeModal());
        onDismiss?.();
      }}
    />
  );
}
