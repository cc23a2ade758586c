export const RepeatTransfers = () => null;
