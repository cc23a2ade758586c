export const PeriodicTransfer = () => null;
