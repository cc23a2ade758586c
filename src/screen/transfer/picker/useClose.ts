import { useAppNavigation } from '@/state/navigation';

/** Closes the picker, and no page under it: a second tap or a late answer may find it closed already. */
export function useClose() {
  const navigation = useAppNavigation();
  return () => {
    if (navigation.isFocused()) navigation.goBack();
  };
}
