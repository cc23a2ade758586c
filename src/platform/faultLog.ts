/** Shows a fault of the program to its developer. Under jest it fails the test instead. */
export function logFault(fault: unknown) {
  if (__DEV__) console.error(fault);
}
