import type { TransferConfigs } from '../../../api/answers/transfers';

const namesOfLimit = {
  internal: ['TransferMoney', 'AccountTransferMoney'],
  paya: ['PayaTransferMoney', 'AccountSatnaOrCardShetabTransfer'],
  satna: ['SatnaTransferMoney', 'AccountSatnaOrCardShetabTransfer'],
  pol: ['InstantPayment'],
};

/** Up to which amount an account of password type 2 pays without its PIN. Instalments count as "internal". */
export const noPinLimit = ({ noPassLimits }: Partial<TransferConfigs>, kind: keyof typeof namesOfLimit) =>
  noPassLimits?.find(({ serviceName }) => namesOfLimit[kind].includes(serviceName))?.amount;
