import { createContext, runInContext } from 'node:vm';

/** A JavaScript world of its own, as empty as a phone's engine before the native layer fills it. */
export function createRealm() {
  const global: Record<string, unknown> = createContext({});
  const run = (code: string, filename?: string) => runInContext(code, global, { filename });
  run('delete globalThis.console');
  const objectPrototype = run('Object.prototype');
  const json: JSON = run('JSON');

  /** Libraries tell plain data by its prototype, which has to be this world's. */
  const plain = <Data>(data: Data): Data => json.parse(JSON.stringify(data));

  /** A native module. Whatever it is asked beyond its own members does nothing, and succeeds. */
  const module = (own: object = {}) =>
    new Proxy(own, {
      getPrototypeOf: () => objectPrototype,
      get(_, name) {
        if (name in own) return Reflect.get(own, name);
        if (typeof name === 'symbol' || name === 'then' || name === '__esModule') return undefined;
        if (name === 'getConstants') return () => plain({});
        return name.endsWith('Async') ? async () => null : () => undefined;
      },
    });

  return { global, run, plain, module };
}

export type Realm = ReturnType<typeof createRealm>;
