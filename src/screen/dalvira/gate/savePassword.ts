/*
 * Stores the token password and reports whether it was kept.
 */
import { isKept } from '@/domain/gate/isKept';
import { tokenPassword } from '@/domain/pin/token/tokenPassword';

export const savePassword = (password: string) => isKept(tokenPassword.set(password));
