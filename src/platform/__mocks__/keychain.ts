/*
 * Gives the keychain a `memoryStore` from its own call, made once as the module loads.
 */
import { memoryStore } from '../memoryStore';

export const keychain = memoryStore();
