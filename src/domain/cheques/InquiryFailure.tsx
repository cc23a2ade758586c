import { PageFailure } from '@/domain/asking/PageFailure';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { closeModal } from './sayadChequeActions';

/** Tells why a Sayad inquiry has failed. Of all the open pages that draw it, only the one in front shows it. */
export function InquiryFailure({ onDismiss }: { onDismiss?: () => void }) {
  const dispatch = useAppDispatch();
  const serverError = useAppSelector((state) => state.chequeInquiry.serverError);
  const close = () => void dispatch(closeModal());
  return (
    <PageFailure
      text={serverError}
      onDismiss={() => {
        close();
        onDismiss?.();
      }}
      onMissed={close}
    />
  );
}
