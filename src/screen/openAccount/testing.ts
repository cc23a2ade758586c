import { act } from '@testing-library/react-native';
import { openPage } from '@/app/testing';
import { latestCode } from '@/sandbox/visitor';
import { bank, store } from '@/screen/testing';
import { findTransactionCode } from './openAccountActions';
import type { ProcessState } from './trackingRecord';

// For tests of the opening: the sandbox bank has one that was left at each state.

/** Resumes that opening, and shows its overview. */
export async function resumeAt(state: ProcessState) {
  const opening = { id: `70000${state}`, nationalCode: state === 3 ? '0012345679' : '0034567895' };
  await act(async () => {
    await store.dispatch(findTransactionCode({ ...opening, authNeeded: false, password: '' }));
    await store.dispatch(findTransactionCode({ ...opening, authNeeded: true, password: latestCode(bank) }));
  });
  await openPage('openAccoutModal');
}
