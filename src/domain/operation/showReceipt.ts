import type { AppNavigation } from '@/state/navigation';

/**
 * Opens the stored receipt so that going back never leads to the confirmation: one that lies in the receipt's
 * own stack gives up its place, and those that cover that stack close when it comes to the front.
 */
export function showReceipt(navigation: AppNavigation) {
  if (navigation.getState().routeNames.includes('receiptScreen')) navigation.replace('receiptScreen');
  else navigation.navigate('receiptScreen');
}
