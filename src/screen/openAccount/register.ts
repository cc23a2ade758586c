import type { Screens, Workers } from '../../state/register';
import { placeholderScreen, placeholderSlice } from '../placeholders';

export const slices = {
  openAccount: placeholderSlice,
  provinceList: placeholderSlice,
};

export const workers = {} satisfies Workers;

export const screens = {
  provinceList: placeholderScreen('provinceList'),
  openAccount: placeholderScreen('openAccount'),
  openAccountTransitionCode: placeholderScreen('openAccountTransitionCode'),
  openAccountStep: placeholderScreen('openAccountStep'),
  openAccountCheckIdentity: placeholderScreen('openAccountCheckIdentity'),
  openAccountFaceDetectionScreen: placeholderScreen('openAccountFaceDetectionScreen'),
  openAccountRules: placeholderScreen('openAccountRules'),
  openAccountOlvanaCard: placeholderScreen('openAccountOlvanaCard'),
  openAccountUserInfo: placeholderScreen('openAccountUserInfo'),
  openAccountShahab: placeholderScreen('openAccountShahab'),
  openAccountUserAccount: placeholderScreen('openAccountUserAccount'),
  openAccountIDConfirmation: placeholderScreen('openAccountIDConfirmation'),
  openAccountPayment: placeholderScreen('openAccountPayment'),
  openAccountReceipt: placeholderScreen('openAccountReceipt'),
  openAccountCardReceipt: placeholderScreen('openAccountCardReceipt'),
  openAccountTypeList: placeholderScreen('openAccountTypeList'),
  openAccountBranchesList: placeholderScreen('openAccountBranchesList'),
  openAccountFinalReciept: placeholderScreen('openAccountFinalReciept'),
  openAccountPhoneConfirmation: placeholderScreen('openAccountPhoneConfirmation'),
} satisfies Screens;
