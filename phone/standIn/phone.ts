/*
 * Runs an app bundle in a realm of its own, with timers, display and native modules supplied from
 * here, and returns the actions a caller can take on the running app. The order matters: the
 * globals must be in place before the bundle runs, and the bundle must have run before
 * `runApplication` is called. `see`, `type`, `propsOf` and `press` share `find`, which polls the
 * display until a view matches. They also share `complaints`: once the app has logged or reported
 * one, further searches fail at once and quote it.
 */
import { setTimeout as pause } from 'node:timers/promises';
import { createDisplay, type NativeView, textsOf } from './display';
import { expoGlobal, reactNativeModules, type Surroundings } from './modules';
import { createRealm } from './realm';
import { createTimers } from './timers';

const PATIENCE = 30_000;
const WARNING_LEVEL = 2;

/** Starts a release bundle on a stand-in for the native layer, and gives what a customer can do with it. */
export function startPhone(bundle: string, surroundings: Surroundings) {
  const realm = createRealm();
  const timers = createTimers();
  const display = createDisplay();
  /** The errors and warnings that the app has logged or reported. */
  const complaints: string[] = [];

  Object.assign(realm.global, timers.globals, {
    HermesInternal: { hasPromise: () => true, enablePromiseRejectionTracker() {} },
    TextEncoder,
    atob,
    btoa,
    RN$Bridgeless: true,
    RN$registerCallableModule() {},
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    __nativeComponentRegistry__hasComponent: () => true,
    // Texts below level 2 are dropped. One at level 2 or above is kept and ends the searches that
    // follow, so a mere warning is enough to make them fail.
    nativeLoggingHook: (text: string, level: number) => level >= WARNING_LEVEL && complaints.push(text),
    nativeFabricUIManager: realm.module(display.uiManager),
    nativeModuleProxy: reactNativeModules(realm, surroundings, {
      ...timers.modules,
      ExceptionsManager: realm.module({ reportException: ({ message }: Error) => complaints.push(message) }),
    }),
    expo: expoGlobal(realm, surroundings),
  });

  realm.run(bundle, 'index.bundle');
  realm.run("RN$AppRegistry.runApplication('main', { rootTag: 1, initialProps: {}, fabric: true })");

  async function find(wanted: string, matches: (view: NativeView) => boolean) {
    const end = Date.now() + PATIENCE;
    while (Date.now() < end && !complaints.length) {
      // The bundle runs on this same thread, so it can only render while this waits. Node's own
      // timer is used, which `switchOff` doesn't end.
      await pause(20);
      const view = display.views().find(matches);
      if (view) return view;
    }
    throw new Error([`No "${wanted}" among: ${display.texts().join(' | ')}`, ...complaints].join('\n'));
  }

  const isNamed = (view: NativeView, name: string) =>
    view.props.accessibilityLabel === name || textsOf([view]).includes(name);

  return {
    complaints,
    see: (text: string) => find(text, ({ props }) => String(props.text).includes(text)),
    async type(label: string, text: string) {
      const field = await find(label, (view) => view.type.includes('TextInput') && isNamed(view, label));
      display.send(field, 'topChange', { text, eventCount: 1 });
    },
    /** What a view of the native side has been given, once it is there. */
    propsOf: async (type: string) => (await find(type, (view) => view.type.includes(type))).props,
    async press(name: string) {
      const button = await find(name, (view) => view.props.role === 'button' && isNamed(view, name));
      display.send(button, 'topClick');
    },
    switchOff: timers.stop,
  };
}
