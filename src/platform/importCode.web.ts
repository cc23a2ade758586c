type Files = { [module: number]: string };
type Bundler = {
  __loadBundleAsync: (file: string) => Promise<void>;
  /** The file with the code that pages share; the bundler notes it. */
  sharedCode?: string;
};

declare const require: { importAll(module: number): unknown };

/**
 * What the bundler makes of each `import()` on the web (see `config/webStart.js`): the shared
 * code comes with the first page that needs more than the start did.
 */
module.exports = async (module: number, files?: Files) => {
  const file = files?.[module];
  if (file) {
    const { sharedCode = file, __loadBundleAsync } = globalThis as unknown as Bundler;
    await Promise.all([sharedCode, file].map(__loadBundleAsync));
  }
  return require.importAll(module);
};
