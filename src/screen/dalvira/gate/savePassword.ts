import { tokenPassword } from '../../../domain/pin/token/tokenPassword';
import { stringsI18n } from '../../../i18n';
import { toastService } from '../../../platform/toastService';

/** Whether the phone has kept the new password; if not, the customer is told. */
export const savePassword = (password: string) =>
  tokenPassword.set(password).then(
    () => true,
    () => {
      toastService.show(stringsI18n.t('main.opFailure'), 2000, 'failure');
      return false;
    },
  );
