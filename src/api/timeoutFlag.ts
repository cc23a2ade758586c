/**
 * Whether the last request ran out of time. The next failure dialog then says so in place of its own
 * text, and lowers the flag.
 */
export const timeoutFlag = { showtimeoutd: false };
