/** Whether the card collects money for the government, and so wants a payment id with each transfer. */
export const isGovernmentFundsTransfer = (card: string) => card.startsWith('63679570');
