import { numPadReturnType } from '@/bank/labels';

/** The keyboard of a field that takes digits only. */
export const digitsField = () => ({ keyboardType: 'numeric', returnKeyType: numPadReturnType() }) as const;
