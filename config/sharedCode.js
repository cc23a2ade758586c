const { createHash } = require('node:crypto');

/** Needed before the first page wherever the last start has saved something. */
const stateCipher = require.resolve('../src/store/stateCipher.ts');

/** Modules that only this one imports run after the first page has appeared. */
const allFeatures = require.resolve('../src/store/features.ts');

/** One module in a bundle's file, minified or not: its code, its id, and the ids of its imports. */
const MODULE = /^__d\(.*?\},(\d+),(?:\[[\w,]*\]|\{"(?:0|paths)":[^\n]*\})\);$/gms;

/** The lines that run the entry modules. */
const RUN = /^queueMicrotask\(.*$/gm;

const hashOf = (source) => createHash('md5').update(source).digest('hex');
const importsOf = (module) => [...(module?.dependencies.values() ?? [])].filter((one) => one.absolutePath);
const isLater = ({ data }) => Boolean(data.data.asyncType);

/** A module with all that it imports, directly or not. Leaves out `import()`, and what only `except` leads to. */
function companionsOf(path, graph, except) {
  const found = new Set([path]);
  for (const one of found)
    for (const imported of importsOf(graph.dependencies.get(one)))
      if (!isLater(imported) && imported.absolutePath !== except) found.add(imported.absolutePath);
  return found;
}

/** The file with only these modules. The others leave empty lines behind, so that the source map still fits. */
function cutOut(source, ids) {
  const missing = new Set(ids);
  const part = source.replace(MODULE, (module, id) =>
    missing.delete(Number(id)) ? module : module.replace(/[^\n]+/g, ''),
  );
  if (missing.size) throw new Error('Expo writes modules in a new form: config/sharedCode.js needs it.');
  return part;
}

/**
 * Expo puts all code that two pages share into one file, which grows with every feature, and loads it before the app
 * starts. This cuts it into one file for each feature, one for each table of JSON, and one for the rest.
 * `src/platform/importCode.web.ts` then loads, with a page, only the files that it needs.
 */
function splitSharedCode(artifacts, graph, idOf) {
  const scripts = artifacts.filter(({ type }) => type === 'js');
  if (scripts.length <= 1) return;

  const [shared, loader] = ['/__common-', '/__expo-metro-runtime-'].map((name) => {
    const found = scripts.find(({ filename }) => filename.includes(name));
    if (!found) throw new Error(`Expo has made no file ${name}…: config/sharedCode.js needs its new name.`);
    return found;
  });

  const ofStart = companionsOf(stateCipher, graph);
  const parts = {};
  for (const path of shared.metadata.modulePaths) {
    const [, feature, table] = path.match(/src[\\/]screen[\\/](\w+)[\\/]|(\w+)\.json$/) ?? [];
    const name = ofStart.has(path) ? 'start' : (feature ?? table ?? 'common');
    parts[name] = [...(parts[name] ?? []), path];
  }

  const loadedLater = [...graph.dependencies.values()].flatMap(importsOf).filter(isLater);
  const needs = [...new Set(loadedLater.map(({ absolutePath }) => absolutePath))].map((path) => ({
    id: idOf(path),
    companions: companionsOf(path, graph),
  }));

  const users = {};
  const files = Object.entries(parts).map(([name, paths]) => {
    const source = cutOut(shared.source, paths.map(idOf));
    const filename = shared.filename.replace(/__common-\w{32}/, `__${name}-${hashOf(source)}`);
    users[`/${filename}`] = needs
      .filter(({ companions }) => paths.some((path) => companions.has(path)))
      .map(({ id }) => id);
    return {
      ...shared,
      filename,
      source,
      metadata: { ...shared.metadata, isAsync: true, modulePaths: paths },
    };
  });
  artifacts.splice(artifacts.indexOf(shared), 1, ...files);

  const { filename } = loader;
  loader.source += `\nglobalThis.sharedCode=${JSON.stringify(users)};`;
  loader.filename = filename.replace(/\w{32}/, hashOf(loader.source));
  for (const { metadata } of artifacts)
    metadata.requires = metadata.requires
      ?.filter((file) => file !== shared.filename)
      .map((file) => (file === filename ? loader.filename : file));
}

/** Tells the browser to compile a file's functions while it loads, on another core, not each at its first call. */
const COMPILE_AHEAD = '//# allFunctionsCalledOnLoad\n';

/**
 * A browser parses each file on one core. So this cuts the start-up code into three files: the libraries, what the
 * first page may need, and the other features' `register.ts` with all that they import.
 */
function splitStart(artifacts, entry, graph, idOf) {
  const scripts = artifacts.filter(({ type }) => type === 'js');
  if (scripts.length <= 1) return;

  const start = scripts.find(({ metadata, filename }) => !metadata.isAsync && filename.includes('/index-'));
  const first = companionsOf(entry, graph, allFeatures);
  const partOf = (path) => {
    if (path.includes('node_modules')) return '__libraries';
    return first.has(path) ? 'index' : '__registers';
  };

  const [libraries, registers, app] = ['__libraries', '__registers', 'index'].map((name) => {
    const modulePaths = start.metadata.modulePaths.filter((path) => partOf(path) === name);
    const code = cutOut(start.source, modulePaths.map(idOf));
    const source =
      (name === '__registers' ? '' : COMPILE_AHEAD) + (name === 'index' ? code : code.replace(RUN, ''));
    const filename = start.filename.replace(/index-\w{32}/, `${name}-${hashOf(source)}`);
    return { ...start, filename, source, metadata: { ...start.metadata, modulePaths } };
  });
  app.metadata.requires = [...start.metadata.requires, libraries.filename, registers.filename];
  artifacts.splice(artifacts.indexOf(start), 1, libraries, registers, app);
}

module.exports = { splitSharedCode, splitStart };
