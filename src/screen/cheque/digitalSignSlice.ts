import { createReduxConstant } from '@/state/createReduxConstant';
import { sliceReducer } from '@/state/sliceReducer';

const name = createReduxConstant('DIGITAL_SIGN');

/** How far the PINs of a digital signature have been set up. */
export const digitalSign = sliceReducer(
  { isPinSet: false, adminPin: '', pin: '', pinStep: 'adminPin' },
  {
    [name('SET_PIN_CHECK')]: (_, { isPinSet }: { isPinSet: boolean }) => ({ isPinSet }),
    [name('SET_ADMIN_PIN')]: 'adminPin',
    [name('SET_PIN')]: 'pin',
    [name('SET_PIN_STEP')]: 'pinStep',
  },
  { lasts: 'profile' },
);
