/** Smallest and largest amount of a transfer to an IBAN, in rials. */
export const bounds = {
  Paya: { min: 10_000n, max: 1_000_000_000n },
  Satna: { min: 150_000_000n, max: 5_000_000_000n },
  InstantPayment: { min: 10_000n, max: 500_000_000n },
};
