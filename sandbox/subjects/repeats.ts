import type { RepeatTransfers } from '../../src/api/answers/transfers';
import { repeats as kept } from '../books/repeats';
import { refuse, subject } from '../subject';

export const repeats = subject((on) => {
  const lists = {
    GetAccountTransferMoney: 'AccountTransferMoney',
    GetSatnaTransferMoney: 'SatnaTransferMoney',
    GetPayaTransferMoney: 'PayaTransferMoney',
    GetCardTransferMoney: 'CardTransferMoney',
  };
  for (const [path, service] of Object.entries(lists))
    on.get<RepeatTransfers>(`RepeatTransaction/${path}`, ({ bank, holder }) => ({
      list: kept(bank).filter((entry) => entry.holder === holder && entry.service === service),
    }));

  on.get('RepeatTransaction/Delete', ({ bank, holder, sent }) => {
    const id = sent.number('transactionRepetitiveId');
    const place = kept(bank).findIndex((entry) => entry.id === id && entry.holder === holder);
    if (place < 0) refuse('این مورد یافت نشد.', 'There is no such entry.');
    kept(bank).splice(place, 1);
  });
});
