import type { Screens, Workers } from '../../state/register';
import { placeholderScreen, placeholderSlice, placeholderWorker } from '../placeholders';

export const slices = {
  accountToCard: placeholderSlice,
  cardReplica: placeholderSlice,
};

export const workers = {
  cardReplica: placeholderWorker,
} satisfies Workers;

export const screens = {
  changeCardName: placeholderScreen('changeCardName'),
  blockCard: placeholderScreen('blockCard'),
  renewAndReplicaConfirm: placeholderScreen('renewAndReplicaConfirm'),
  renewAndReplica: placeholderScreen('renewAndReplica'),
  cardInfo: placeholderScreen('cardInfo'),
  changeAccPassword: placeholderScreen('changeAccPassword'),
  accountToCardList: placeholderScreen('accountToCardList'),
  addableAccountList: placeholderScreen('addableAccountList'),
  setAsDefaultAccount: placeholderScreen('setAsDefaultAccount'),
  removeAccountFromCard: placeholderScreen('removeAccountFromCard'),
  addAccountToCard: placeholderScreen('addAccountToCard'),
} satisfies Screens;
