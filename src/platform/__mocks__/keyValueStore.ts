/*
 * Puts a `memoryStore` in place of the key-value store, one object for all importers until Jest
 * resets its modules.
 */
import { memoryStore } from '../memoryStore';

export const keyValueStore = memoryStore();
