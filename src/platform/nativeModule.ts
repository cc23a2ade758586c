import { NativeEventEmitter, type NativeModule, NativeModules } from 'react-native';

/** One of the bank's own native modules, or nothing in a build (or a browser) that is without it. */
export const nativeModule = <Operations>(name: string): Operations | undefined =>
  NativeModules[name] ?? undefined;

/** Listens to an event of a native module; the answer ends it. A missing module never sends any. */
export function onNativeEvent<Event>(module: unknown, event: string, listener: (event: Event) => void) {
  if (!module) return () => {};
  const subscription = new NativeEventEmitter(module as NativeModule).addListener(event, listener);
  return () => subscription.remove();
}

/** What a service fails with where the phone doesn't offer it. */
export const notAvailable = (service: string, code = 'NOT_AVAILABLE') =>
  Object.assign(new Error(`${service} is not available on this phone`), { code });
