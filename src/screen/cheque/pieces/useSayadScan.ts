import { requestCameraPermission } from '@/commons/ktv/requestCameraPermission';
import { useAppNavigation } from '@/state/navigation';
import { findSayadId } from '../chakadFormHelpers';

/** Gives what opens the scanner. A code without a Sayad id changes nothing. */
export function useSayadScan(onFound: (sayyadId: string) => void) {
  const navigation = useAppNavigation();
  function onSelect(scanned: string) {
    const sayyadId = findSayadId(scanned);
    if (sayyadId) onFound(sayyadId);
  }
  return async () => {
    if (await requestCameraPermission()) navigation.navigate('barcodeScanner', { onSelect });
  };
}
