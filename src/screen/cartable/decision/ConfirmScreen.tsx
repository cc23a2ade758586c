/*
 * Draws the confirmation of one item from the state that `useDecision` keeps. The route's params
 * are checked before that hook runs, and the decision then flows through the shared
 * `Confirmation`, which gets the sending, the rows and the readiness. The secret's field is there
 * for signing and rejecting alike, while the reason appears for a rejection only.
 */
import { Confirmation } from '@/domain/operation/Confirmation';
import { AccountPinField } from '@/domain/pin/AccountPinField';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { BatchLink } from '../item/BatchLink';
import { detailRows } from '../item/detailRows';
import type { DecisionParams } from './decide';
import { RejectReasonField } from './RejectReasonField';
import { useDecision } from './useDecision';

/** Signs or rejects one item. Whatever the end, it leads back to the list. */
export default function ConfirmScreen({ route }: PageProps<'cartableConfirm', DecisionParams>) {
  // With any param missing the page stays blank, and `Decision` with its hooks isn't mounted.
  const { type, item, detail, reloadLists } = route.params ?? {};
  return type && item && detail && reloadLists ? <Decision {...{ type, item, detail, reloadLists }} /> : null;
}

function Decision(params: DecisionParams) {
  const { t } = useTranslation();
  const { isAccepted, pin, reason, isReady, sending } = useDecision(params);
  const { detail } = params;
  // `sending` is spread first, so the props named after it win over any of the same name. The
  // placeholder is given for a code only; a PIN leaves it to the field.
  return (
    <Confirmation
      {...sending}
      title={t(isAccepted ? 'ConfirmScreen.confirmTransaction' : 'ConfirmScreen.cancelTransaction')}
      rows={detailRows(detail)}
      isReady={isReady}
      buttonText={t('ConfirmScreen.confirm')}
      cancelText={t('ConfirmScreen.edit')}
    >
      {detail.isBatch && <BatchLink data={detail.batchDetails} serviceName={detail.serviceName} />}
      <AccountPinField
        {...pin.fields}
        placeholder={pin.fields.isCode ? t('TransferScreen.otp') : undefined}
        failureTitle={t('main.error')}
      />
      {!isAccepted && <RejectReasonField {...reason} />}
    </Confirmation>
  );
}
