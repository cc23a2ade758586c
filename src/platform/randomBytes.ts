/*
 * Gives `length` bytes from the platform's cryptographic random generator.
 */
import { getRandomValues } from 'expo-crypto';

export const randomBytes = (length: number) => getRandomValues(new Uint8Array(length));
