/** How far a step of opening an account is. A step that may begin has no status yet. */
export const STEP_STATUS = { BEGIN: undefined, IN_PROGRESS: 1, DONE: 2, LOCKED: 3 } as const;

/** How far a section of the identity form is. */
export const ID_PROMT_STATUS = { NOT_COMPLETED: 1, COMPLETED: 2, FAULTY: 3 } as const;

/** By the `ticketStatus` of a cardless-cash ticket. */
export const cardlessTicketStatusFa = [
  'نقضی شده',
  'باطل شده',
  'کامل برداشت شده',
  'قسمتی برداشت شده',
  'برداشت نشده',
  'ورود رمز شتباه است',
];
export const cardlessTicketStatusEn = [
  'Expired',
  'Voided',
  'CompletelyWithdrawn',
  'PartlyWithDrawn',
  'NotTaken',
  'IncorrectPassword',
];
