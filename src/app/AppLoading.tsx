/*
 * Shows the full-screen wait while `common.appLoading` is set in the store.
 */
import { FullScreenLoading } from '@/commons/ktv/FullScreenLoading';
import { useAppSelector } from '@/state/hooks';

export const AppLoading = () => (
  <FullScreenLoading loading={useAppSelector(({ common }) => common.appLoading)} />
);
