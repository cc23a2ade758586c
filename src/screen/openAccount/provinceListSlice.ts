import type { Province } from '@/api/answers/openAccount';
import { ADD_PROVINCE } from '@/state/actionTypes';
import { sliceReducer } from '@/state/sliceReducer';

export const provinceListReducer = sliceReducer(
  { list: [] as Province[] },
  { [ADD_PROVINCE]: 'list' },
  { lasts: 'profile' },
);
