/** The codes of the central bank's system for digital cheques. */
export const chakadCodes = {
  chequeType: { default: 1, bank: 2, withPin: 3 },
  chequeMedia: { paper: 1, digital: 2 },
  chequeStatus: {
    confirmed: 1,
    cashed: 2,
    canceled: 3,
    returned: 4,
    partialReturend: 5,
    needGurantorSignature: 6,
    needConfirmForUse: 7,
    needConfirmForTransfer: 8,
  },
  guaranteeStatus: {
    noGurantor: 1,
    guranteeInProgress: 2,
    guranteeFinishedIncompletely: 3,
    allGurantorsSigned: 4,
    someGurantorsSigned: 5,
  },
  chequeBlock: { notBlocked: 0, temporaryBlocked: 1, permanentBlocked: 2, unBlocked: 3 },
  /** Despite its name, `cashLocked` means that the cheque isn't locked. */
  lock: { cashLocked: 0, locked: 1 },
  /** By these the bank knows what a signature is for. */
  functionCode: {
    customerActivation: '271',
    issue: '273',
    guarantorSign: '276',
    guarantorDetermination: '279',
  },
} as const;
