import type { Screens, Workers } from '../../state/register';
import { placeholderScreen, placeholderSlice } from '../placeholders';

export const slices = {
  openAccount: placeholderSlice,
  provinceList: placeholderSlice,
};

export const workers = {} satisfies Workers;

export const screens = {
  provinceList: placeholderScreen,
  openAccount: placeholderScreen,
  openAccountTransitionCode: placeholderScreen,
  openAccountStep: placeholderScreen,
  openAccountCheckIdentity: placeholderScreen,
  openAccountFaceDetectionScreen: placeholderScreen,
  openAccountRules: placeholderScreen,
  openAccountOlvanaCard: placeholderScreen,
  openAccountUserInfo: placeholderScreen,
  openAccountShahab: placeholderScreen,
  openAccountUserAccount: placeholderScreen,
  openAccountIDConfirmation: placeholderScreen,
  openAccountPayment: placeholderScreen,
  openAccountReceipt: placeholderScreen,
  openAccountCardReceipt: placeholderScreen,
  openAccountTypeList: placeholderScreen,
  openAccountBranchesList: placeholderScreen,
  openAccountFinalReciept: placeholderScreen,
  openAccountPhoneConfirmation: placeholderScreen,
} satisfies Screens;
