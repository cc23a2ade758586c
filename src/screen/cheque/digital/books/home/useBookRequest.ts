import { useState } from 'react';
import { TOKEN_TYPE } from '@/bank/appConstants';
import { useAccountPin, withOwnPin } from '@/domain/pin/useAccountPin';
import type { AccountDto } from '@/domain/records/records';
import { settings } from '@/platform/settings';
import { useAppSelector } from '@/state/hooks';
import { requestDigitalChequeBook } from '../../../operations';
import { useChequeOperation } from '../../../useChequeOperation';

const SHORTEST_PIN = 6;
const [ONE_TIME_CODE, ALWAYS_PIN] = [1, 3];

/** An account that is otherwise free of a PIN orders books too: with a password that the bank sends for it. */
const asking = (account: AccountDto) =>
  [ONE_TIME_CODE, ALWAYS_PIN].includes(account.passwordType)
    ? withOwnPin(account)
    : { ...account, passwordType: ONE_TIME_CODE, tokenTypeId: TOKEN_TYPE.TMP };

/** The request for a further book. It lives with the home page, so that its entries outlast a "Cancel". */
export function useBookRequest(account: AccountDto | undefined) {
  const [isOpen, setOpen] = useState(false);
  const [pageCount, setPageCount] = useState<number>();
  const branch = useAppSelector(({ digitalCheque }) => digitalCheque.selectedBranch);
  const pin = useAccountPin({
    account: account && asking(account),
    service: 'ChequeBookRequest',
    amount: '0',
  });
  const operation = useChequeOperation({ onClose: close });

  function close(): void {
    setOpen(false);
    operation.reopen();
  }

  function submit() {
    if (!account || !pageCount || !branch) return;
    const request = requestDigitalChequeBook({
      pageCount,
      branchCode: Number(`${settings.branchCodePrefix}${branch.branchCode}`),
      sourceAccountInfo: { ...pin.accountInfo, passwordType: account.passwordType },
    });
    void operation.send(async (dispatch) => {
      const outcome = await dispatch(request);
      pin.clear();
      setPageCount(undefined);
      return outcome;
    });
  }

  const hasPin = pin.accountInfo.accountPin.length >= SHORTEST_PIN;

  return {
    isOpen,
    open: () => setOpen(true),
    close,
    pageCount,
    setPageCount,
    branch,
    // Only an account that takes codes everywhere has its field named after them.
    pin: { ...pin, fields: { ...pin.fields, isCode: account?.passwordType === ONE_TIME_CODE } },
    isSubmitButtonDisabled: !(hasPin && pageCount && branch?.branchName) || operation.isShut,
    isSending: operation.isSending,
    submit,
    dialog: operation.dialog,
  };
}

export type BookRequest = ReturnType<typeof useBookRequest>;
