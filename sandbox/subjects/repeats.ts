/*
 * Lists the transfers that a customer keeps for repeating, with one path for each service, and
 * deletes them by id.
 */
import type { RepeatTransfers } from '@/api/answers/transfers';
import { repeats as kept, repeatBooks } from '../books/repeats';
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
    const isIt = (entry: { id: number; holder: number }) => entry.id === id && entry.holder === holder;
    // Looks through all the repeat books, not just the one listed above, and takes the first with
    // this id and holder. Another customer's entry counts as not found.
    const entries =
      repeatBooks.map((open) => open(bank)).find((all) => all.some(isIt)) ??
      refuse('این مورد یافت نشد.', 'There is no such entry.');
    // Removes the entry in place, since the book must lose it; a filtered copy would leave it
    // there. The index exists because the search has just matched.
    entries.splice(entries.findIndex(isIt), 1);
  });
});
