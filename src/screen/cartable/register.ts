import { workflowReducer, workflowTypes } from '../../state/notificationCounts';
import type { Screens, Workers } from '../../state/register';
import { RESET_FACTORY } from '../../state/sliceReducer';
import { lazyWorker, stoppedBy, watchLatest } from '../../state/workers';
import { placeholderScreen, placeholderSlice } from '../placeholders';

export const slices = {
  cartable: placeholderSlice,
  workflow: workflowReducer,
};

const getNotification = lazyWorker(() => import('../../state/notificationCountSagas'), 'getNotification');

export const workers = {
  *workflow() {
    yield watchLatest(
      workflowTypes.SAGAS_GET_NOTIFICATION_COUNT,
      stoppedBy([RESET_FACTORY], getNotification),
    );
  },
} satisfies Workers;

export const screens = {
  cartableScreen: placeholderScreen('cartableScreen'),
  cartableDetail: placeholderScreen('cartableDetail'),
  chequeCartableDetail: placeholderScreen('chequeCartableDetail'),
  cartableConfirm: placeholderScreen('cartableConfirm'),
  batchDetails: placeholderScreen('batchDetails'),
  workflow: placeholderScreen('workflow'),
  chequeSign: placeholderScreen('chequeSign'),
} satisfies Screens;
