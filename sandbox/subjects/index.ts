/** What the bank answers: a new subject is one file here and one line below. */
export { account } from './accounts';
export { branches } from './branches';
export { cardServices } from './cardServices';
export { card } from './cards';
export { codes } from './codes';
export { destinations } from './destinations';
export { inquiries } from './inquiries';
export { login } from './login';
export { password } from './password';
export { pickers } from './pickers';
export { profile } from './profile';
export { receipts } from './receipts';
export { registration } from './registration';
export { repeats } from './repeats';
export { settings } from './settings';
export { transfers } from './transfers';
