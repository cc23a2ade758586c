import type { TransferConfigs } from '@/api/answers/transfers';

const namesOfLimit = {
  internal: ['TransferMoney', 'AccountTransferMoney'],
  paya: ['PayaTransferMoney', 'AccountSatnaOrCardShetabTransfer'],
  satna: ['SatnaTransferMoney', 'AccountSatnaOrCardShetabTransfer'],
  pol: ['InstantPayment'],
};

/**
 * Up to which amount an account of password type 2 pays without its PIN: null where there is no such limit,
 * undefined until the bank has answered, "unknown" if it hasn't told its rules. Instalments count as "internal".
 */
export function noPinLimit(configs: Partial<TransferConfigs> | null, kind: keyof typeof namesOfLimit) {
  if (!configs) return 'unknown';
  if (!Object.keys(configs).length) return undefined;
  const limit = configs.noPassLimits?.find(({ serviceName }) => namesOfLimit[kind].includes(serviceName));
  return limit?.amount ?? null;
}
