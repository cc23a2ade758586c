import type { Screens, Workers } from '../../state/register';
import { workflowReducer, workflowTypes } from '../../state/slices/notificationCounts';
import { lazyWorker, watchLatest } from '../../state/workers';
import { placeholderScreen, placeholderSlice } from '../placeholders';

export const slices = {
  cartable: placeholderSlice,
  workflow: workflowReducer,
};

const getNotification = lazyWorker(
  () => import('../../state/slices/notificationCountSagas'),
  'getNotification',
);

export const workers = {
  *workflow() {
    yield watchLatest(workflowTypes.SAGAS_GET_NOTIFICATION_COUNT, getNotification);
  },
} satisfies Workers;

export const screens = {
  cartableScreen: placeholderScreen,
  cartableDetail: placeholderScreen,
  chequeCartableDetail: placeholderScreen,
  cartableConfirm: placeholderScreen,
  batchDetails: placeholderScreen,
  workflow: placeholderScreen,
  chequeSign: placeholderScreen,
} satisfies Screens;
