import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { askPermissions } from '@/platform/permissions';

const rationale = {
  title: 'KTV App READ CONTACTS Features',
  message: 'KTV App needs access to contacts list',
  buttonNeutral: 'Ask Me Later',
  buttonNegative: 'Cancel',
  buttonPositive: 'OK',
};

/** Android is asked as the mobile bill's form opens. The form works whatever the answer is. */
export function useContactsPermission() {
  useOnOpen(() => askPermissions(['contacts'], rationale).catch(() => false));
}
