import type { Screens } from '@/state/register';
import { provinceListReducer } from './provinceListSlice';

export const slices = { provinceList: provinceListReducer };

export const screens = {
  provinceList: () => import('./identity/ProvinceList'),
  openAccount: () => import('./start/OpenAccountEntryScreen'),
  openAccountTransitionCode: () => import('./start/TransitionCode'),
  openAccountStep: () => import('./start/OpenAccountSteps'),
  openAccountCheckIdentity: () => import('./check/IdentityCheckStep'),
  openAccountFaceDetectionScreen: () => import('./check/FaceDetectionScreen'),
  openAccountRules: () => import('./account/OpenAccountRule'),
  openAccountOlvanaCard: () => import('./check/OlvanaCard'),
  openAccountUserInfo: () => import('./start/UserInfoPrompt'),
  openAccountShahab: () => import('./identity/Shahab'),
  openAccountUserAccount: () => import('./account/UserAccount'),
  openAccountIDConfirmation: () => import('./identity/IDConfirmation'),
  openAccountPayment: () => import('./account/OpenAccountPayment'),
  openAccountReceipt: () => import('./account/ReceiptScreen'),
  openAccountCardReceipt: () => import('./card/CardIssuanceScreen'),
  openAccountTypeList: () => import('./account/AccountTypeList'),
  openAccountBranchesList: () => import('@/domain/branches/BranchesList'),
  openAccountFinalReciept: () => import('./account/FinalRecieptScreen'),
  openAccountPhoneConfirmation: () => import('./check/PhoneConfirmation'),
} satisfies Screens;
