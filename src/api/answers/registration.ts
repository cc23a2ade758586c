/** The ticket names this attempt to register the phone. */
export type ActivationSms = { ticket: string };

export type Activation = { activationTicket: string };

export type FaceRegistration = {
  ticket: string;
  /** 0 and 1: film the face; 2: the serial of the national card is asked first. */
  status: 0 | 1 | 2;
};

export type RegisteredDevice = { deviceId: string };
