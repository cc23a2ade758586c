import { resourcesI18n } from '@/i18n';
import { toastService } from '@/platform/toastService';

/** Whether the phone has kept what was written; if not, the customer is told. */
export const isKept = (writing: Promise<unknown>) =>
  writing.then(
    () => true,
    () => {
      toastService.show(resourcesI18n.t('main.opFailure'), 2000, 'failure');
      return false;
    },
  );
