import { resourcesI18n } from '@/i18n';
import type { BiometryType } from '@/platform/biometrics';
import { os } from '@/platform/os';
import { type Told, toFaDigit } from './digits';

/** The return key of number fields. */
export const numPadReturnType = () => (os === 'android' ? 'next' : 'done');

export function getBiometryTypeName(type: BiometryType | null) {
  if (type !== 'FaceID') return resourcesI18n.t('common.fingerprint');
  return resourcesI18n.byLanguage('تشخیص چهره', 'Face ID');
}

/** The bank's own list names a branch in `branchName`, the list in the app in `BranchNameFa`. */
type Branch = { branchCode: Told; branchName?: string | null; BranchNameFa?: string };

export function handleBranchInput({ branchCode, branchName, BranchNameFa }: Partial<Branch> = {}) {
  const name = branchName || BranchNameFa;
  return name ? toFaDigit([name, branchCode].filter(Boolean).join(' - ')) : '';
}
