/*
 * Answers the open branch route with the branches that branchesIn gives for the asker's language.
 */
import type { BankBranches } from '@/api/answers/branches';
import { branchesIn } from '../books/branches';
import { subject } from '../subject';

export const branches = subject((on) => {
  on.open.get<BankBranches>('bank-branches', ({ lang }) => ({ branches: branchesIn(lang) }));
});
