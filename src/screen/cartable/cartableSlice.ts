import type { CartableStates, WorkflowItem } from '@/api/answers/cartable';
import {
  GET_CARTABLE_HISTORY_LOADING,
  GET_CARTABLE_HISTORY_SUCCESSFUL,
  GET_CARTABLE_LOADING,
  GET_CARTABLE_STATES_SUCCESSFUL,
  GET_CARTABLE_SUCCESSFUL,
  GET_HISTORY_STATES_SUCCESSFUL,
} from '@/state/actionTypes';
import { sliceReducer } from '@/state/sliceReducer';

export type CartableStateItem = CartableStates['states'][number];

const initialState = {
  workflows: [] as WorkflowItem[],
  cartableStates: [] as CartableStateItem[],
  history: [] as WorkflowItem[],
  historyStates: [] as CartableStateItem[],
};

/** An item that another signer begins between two pages pushes the last one of a page into the next. */
const joined = (list: WorkflowItem[], page: WorkflowItem[]) => [
  ...list,
  ...page.filter((item) => !list.some(({ workflowRunId }) => workflowRunId === item.workflowRunId)),
];

/** What waits for signatures, and what has ended. Asking for a first page empties its list. */
export const cartable = sliceReducer(
  initialState,
  {
    [GET_CARTABLE_LOADING]: (_, isFirst: boolean) => (isFirst ? { workflows: [] } : {}),
    [GET_CARTABLE_SUCCESSFUL]: ({ workflows }, page: WorkflowItem[]) => ({
      workflows: joined(workflows, page),
    }),
    [GET_CARTABLE_STATES_SUCCESSFUL]: 'cartableStates',
    [GET_CARTABLE_HISTORY_LOADING]: (_, isFirst: boolean) => (isFirst ? { history: [] } : {}),
    [GET_CARTABLE_HISTORY_SUCCESSFUL]: ({ history }, page: WorkflowItem[]) => ({
      history: joined(history, page),
    }),
    [GET_HISTORY_STATES_SUCCESSFUL]: 'historyStates',
  },
  { lasts: 'profile' },
);
