/** The login paths spell all their fields with capitals. */
export type Login = {
  IsSuccessful: boolean;
  /** Why the bank refused, with its code: 521 wrong password, 660 last chance, 659 locked. */
  Message?: string | null;
  ErrorCode?: number | null;
  Token?: string;
  LoginGuid?: string;
  /** 1 and 2: the password has to be changed before anything else. */
  LoginStatus?: number;
  /** The code sent by SMS is asked before the token opens anything. */
  GoToOTPPasswordPage?: boolean;
  /** Goes with that code, and with the request for another one. Not every bank gives one. */
  Ticket?: string | null;
  ticket?: string | null;
};

/** The silent re-login; refused when there is no token. */
export type LoginToken = { Token?: string };

export type PasswordRules = {
  errors: { key: string; errorMessage: string; subErrors?: { errorMessage: string }[] | null }[];
};

/** The keys of the rules that the new password breaks. */
export type BrokenPasswordRules = { errorKeys: string[] };
