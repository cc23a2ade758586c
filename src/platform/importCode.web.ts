type Files = { [module: number]: string };
type Bundler = {
  __loadBundleAsync: (file: string) => Promise<void>;
  /** The files with the code that pages share, and which modules need each; the bundler notes them. */
  sharedCode?: { [file: string]: number[] };
};

declare const require: { importAll(module: number): unknown };

/**
 * What the bundler makes of each `import()` on the web (see `config/sharedCode.js`): shared code
 * comes with the first page that needs it.
 */
module.exports = async (module: number, files?: Files) => {
  const { sharedCode = {}, __loadBundleAsync } = globalThis as unknown as Bundler;
  const needed = Object.keys(sharedCode).filter((file) => sharedCode[file].includes(module));
  if (files?.[module]) needed.push(files[module]);
  if (needed.length) await Promise.all(needed.map((file) => __loadBundleAsync(file)));
  return require.importAll(module);
};
