/*
 * Opens, closes and reopens the menu with a loader that always fails. It checks that only the
 * first opening loads by itself and that the failure leaves the button usable.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { AppNavigation } from '@/state/navigation';
import { profileMenu } from '@/state/slices/profile';
import { ProfileMenu } from './ProfileMenu';

// Runs the callback at once, so the load starts within the rerender that opens the menu.
jest.mock('@/api/channel', () => ({ conditionalCall: (callback: () => void) => callback() }));
jest.useFakeTimers();

test('loads the profiles anew at the first opening after a login, and can again after a failure', async () => {
  const getUserProflles = jest.fn().mockRejectedValue(new Error());
  const menu = (modalVisible: boolean) => (
    <ProfileMenu
      modalVisible={modalVisible}
      dissmis={() => {}}
      getUserProflles={getUserProflles}
      navigation={{} as AppNavigation}
    />
  );
  // The flag lives in a module, outside React, so it must be set before the first opening.
  profileMenu.isThisFirstTimeShowProfile = true;
  render(menu(false));
  expect(getUserProflles).not.toHaveBeenCalled();

  screen.rerender(menu(true));
  expect(screen.getByRole('button')).toBeDisabled();
  // Lets the rejection settle; until then the button is still disabled.
  await act(async () => {});
  expect(screen.getByRole('button')).toBeEnabled();

  screen.rerender(menu(false));
  screen.rerender(menu(true));
  expect(getUserProflles).toHaveBeenCalledTimes(1);
});
