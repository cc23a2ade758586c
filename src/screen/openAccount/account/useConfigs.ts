import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectLacksConfigs, userActions } from '@/state/slices/user';

/** The bank's settings; none while they are missing. An app that started offline asks for them here. */
export function useConfigs() {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(({ user }) => user.configs);
  const hasFailed = useAppSelector(selectLacksConfigs);
  const load = () => dispatch(userActions.getProjectConfigs());
  useOnOpen(() => hasFailed && load());
  return { configs: Object.keys(stored).length ? stored : undefined, hasFailed, load };
}
