/*
 * Plays the native modules beneath a release bundle: one set for React Native and its libraries,
 * one for Expo's packages. Both sets go through the same register, which invents a blank module
 * for a name nobody has described and leaves out those a release lacks. Storage starts from the
 * given entries and lives in memory, and Expo's `fetch` ends at the sandbox bank. Modules are made
 * with the given realm's helpers, so each realm needs a set of its own.
 */
import type { Bank } from '@/sandbox/bank';
import { crypto, domWebView, network, secureStore } from '../services';
import type { Realm } from './realm';

export type Surroundings = {
  bank: Bank;
  /** What the phone's two storages hold when the app starts. */
  plain: Record<string, string>;
  secure: Record<string, string>;
};

/** What a release built from this repository is without. Every other module is there. */
const absent = [
  // The bank's own.
  /^(DeviceIntegrity|SmsConsent|LivenessModule|PackageInstaller|Dastine|Dalvira|RnNuvakOcr)$/,
  // Of builds for developers.
  /^(ExpoGo|ExpoUpdates|EXDevLauncher)$/,
  // Optional or older ones, which their packages look for first.
  /^(Native.*(Cxx|Flags)|NativeUnimoduleProxy|BlobModule|PlatformLocalStorage|RNC_Async.*)$/,
];

/**
 * A described module wins over the absent list: `NativeDOMCxx` matches its last pattern, yet is
 * found because it is registered by name. `BlobModule` isn't described and gives undefined. Any
 * other name gets a blank module on first asking, which is kept, so that later lookups meet the
 * same object.
 */
const register = (realm: Realm, modules: Record<string, object>) =>
  new Proxy(modules, {
    get(_, name: string) {
      if (name in modules || absent.some((names) => names.test(name))) return modules[name];
      modules[name] = realm.module();
      return modules[name];
    },
  });

type Done = (error: null, result?: unknown) => void;

function asyncStorage(entries: Map<string, string>) {
  // Calls back in a later turn, as a native module does, and never before the method has returned.
  const answer = (done: Done, result?: unknown) => setImmediate(done, null, result);
  return {
    getAllKeys: (done: Done) => answer(done, [...entries.keys()]),
    // Answers in the order of the keys, with null for a missing one: asked for `lang` and `x`, it
    // may give `[['lang', '"en"'], ['x', null]]`.
    multiGet: (keys: string[], done: Done) =>
      answer(
        done,
        keys.map((key) => [key, entries.get(key) ?? null]),
      ),
    multiSet(pairs: [string, string][], done: Done) {
      for (const [key, value] of pairs) entries.set(key, value);
      answer(done);
    },
    multiRemove(keys: string[], done: Done) {
      for (const key of keys) entries.delete(key);
      answer(done);
    },
  };
}

/** The drawer's libraries hand their animations to a second engine. Here they stay unplayed. */
function animationModules({ global, module, plain }: Realm) {
  // The marks let a library recognise what it gets back. A name starting with `createSerial` gives
  // a serializable, one ending in `Synchronizable` a synchronizable, and the rest an empty object.
  const handle = (name: string) => {
    if (name.startsWith('createSerial')) return { __serializableRef: true };
    return name.endsWith('Synchronizable') ? { __synchronizableRef: true } : {};
  };
  // The proxy becomes a global only when the library calls `installTurboModule`; true reports
  // success.
  const installing = (name: string, proxy: object) =>
    module({
      installTurboModule() {
        global[name] = proxy;
        return true;
      },
    });
  return {
    WorkletsModule: installing(
      '__workletsModuleProxy',
      new Proxy({}, { get: (_, name) => () => plain(handle(String(name))) }),
    ),
    ReanimatedModule: installing('__reanimatedModuleProxy', module({ getSettledUpdates: () => [] })),
    RNGestureHandlerModule: module({ install: () => true }),
  };
}

/** The modules that React Native and its libraries ask for. */
export function reactNativeModules(realm: Realm, { plain }: Surroundings, more: Record<string, object>) {
  const { module } = realm;
  // Offers the values both as properties and through `getConstants`, for either way of reading
  // them.
  const constants = (values: object) => module({ ...values, getConstants: () => realm.plain(values) });
  const size = { width: 390, height: 844, scale: 2, fontScale: 1 };
  // `more` is spread last, so its modules replace those of the same name above.
  return register(realm, {
    PlatformConstants: constants({ Version: 35, osVersion: '18.0' }),
    DeviceInfo: constants({ Dimensions: { window: size, screen: size } }),
    SourceCode: constants({ scriptURL: 'assets://index.bundle' }),
    AppState: constants({ initialAppState: 'active' }),
    I18nManager: constants({ isRTL: false }),
    StatusBarManager: constants({ HEIGHT: 24 }),
    NativeDOMCxx: module(),
    NativeReactNativeFeatureFlagsCxx: module(),
    PermissionsAndroid: module({ checkPermission: async () => true }),
    RNCAsyncStorage: module(asyncStorage(new Map(Object.entries(plain)))),
    ...animationModules(realm),
    ...more,
  });
}

/**
 * Accepts listeners but never calls them. `addListener` still gives a subscription, since callers
 * will want to remove it.
 */
class SilentEmitter {
  addListener() {
    return { remove() {} };
  }
  removeListener() {}
  removeAllListeners() {}
  emit() {}
}

/** A file or folder that isn't there. */
class Missing {
  exists = false;
  validatePath() {}
}

/** The native half of `fetch`, with the sandbox bank at the other end. */
function fetchModule(bank: Bank) {
  // The request is given the response object at the start and fills it later, so the caller reads
  // the answer from the object it already holds.
  class NativeResponse extends SilentEmitter {
    /**
     * Until the bank has answered, this reads as status 200 without headers or text.
     */
    answer = new Response();
    get status() {
      return this.answer.status;
    }
    get _rawHeaders() {
      return [...this.answer.headers];
    }
    text() {
      return this.answer.text();
    }
  }
  class NativeRequest {
    constructor(private readonly response: NativeResponse) {}
    /**
     * Resolves once the bank's answer is in place. Headers come as pairs; of two with the same
     * name the last one counts. A null body stays null.
     */
    async start(url: string, init: { method: string; headers: [string, string][] }, body: Uint8Array | null) {
      this.response.answer = await bank.app.request(url, {
        method: init.method,
        headers: Object.fromEntries(init.headers),
        body: body && Buffer.from(body),
      });
    }
    cancel() {}
  }
  return { NativeResponse, NativeRequest };
}

/** The global through which Expo's packages reach their native halves. */
export function expoGlobal(realm: Realm, { bank, secure }: Surroundings) {
  const { module } = realm;
  return {
    EventEmitter: SilentEmitter,
    NativeModule: SilentEmitter,
    SharedObject: SilentEmitter,
    SharedRef: SilentEmitter,
    modules: register(realm, {
      ExpoFetchModule: fetchModule(bank),
      FileSystem: module({
        cacheDirectory: 'file:///cache/',
        FileSystemFile: Missing,
        FileSystemDirectory: Missing,
      }),
      ExponentConstants: { manifest: null },
      ExpoCrypto: module(crypto),
      ExpoCryptoAES: module({ EncryptionKey: class {}, SealedData: class {} }),
      ExpoSecureStore: module(secureStore(new Map(Object.entries(secure)))),
      ExpoLocalization: module({ getLocales: () => [{ languageTag: 'en-US' }] }),
      ExpoNetwork: module(network),
      ExpoDomWebViewModule: module(domWebView),
    }),
    // The same for any view asked about. React Native passes on only the attributes listed here,
    // and these two are what the branch map's web view is given.
    getViewConfig: () => ({
      validAttributes: { source: true, injectedJavaScriptObject: true },
      directEventTypes: {},
    }),
  };
}
