import { askOnPhone, inDialogLanguage } from './phoneDialog';
import { settings } from './settings';

/** A sandbox build plays a fingerprint sensor. `localStorage.noSensor = 1` takes it away. */
export const biometrics = {
  getSensor: async () => (settings.isSandbox && !localStorage.getItem('noSensor') ? 'TouchID' : null),
  ask: async () => {
    const question = inDialogLanguage('ورود با اثر انگشت\nحسگر را لمس کنید', 'Log in with your fingerprint');
    return (await askOnPhone(question, [inDialogLanguage('اثر انگشت شناخته شد', 'Recognised')])) === 0;
  },
};
