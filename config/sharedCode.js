const { createHash } = require('node:crypto');

/** A phone that has kept something needs this before its first page. */
const stateCipher = require.resolve('../src/store/stateCipher.ts');

/** One module of a file, minified or not: its code, its id, and the ids of its imports. */
const MODULE = /^__d\(.*?\}\)?,(\d+),(?:\[[\w,]*\]|\{"(?:0|paths)":[^\n]*\})\);$/gms;

/** A line that starts the app. */
const RUN = /^queueMicrotask\(.*$/gm;

const hashOf = (source) => createHash('md5').update(source).digest('hex');
const importsOf = (module) => [...(module?.dependencies.values() ?? [])].filter((one) => one.absolutePath);
const isLater = ({ data }) => Boolean(data.data.asyncType);

/** A module with all that it can't run without. */
function companionsOf(path, graph) {
  const found = new Set([path]);
  for (const one of found)
    for (const imported of importsOf(graph.dependencies.get(one)))
      if (!isLater(imported)) found.add(imported.absolutePath);
  return found;
}

/** The file with only these modules. The lines of the others stay, empty, so that its source map still fits. */
function cutOut(source, ids) {
  const missing = new Set(ids);
  const part = source.replace(MODULE, (module, id) =>
    missing.delete(Number(id)) ? module : module.replace(/[^\n]+/g, ''),
  );
  if (missing.size) throw new Error('Expo writes modules in a new form: config/sharedCode.js needs it.');
  return part;
}

/**
 * Expo puts all code that two pages share into one file, which grows with every feature, and loads it before the
 * app starts. Here it is cut into one part for each feature and one for the rest, and `importCode` loads those
 * that a page needs, with that page.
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
    const name = ofStart.has(path) ? 'start' : (path.match(/src[\\/]screen[\\/](\w+)[\\/]/)?.[1] ?? 'common');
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

/** A browser reads each file on one core. With the libraries in a file of their own, two read the start. */
function splitStart(artifacts, idOf) {
  const scripts = artifacts.filter(({ type }) => type === 'js');
  if (scripts.length <= 1) return;

  const start = scripts.find(({ metadata, filename }) => !metadata.isAsync && filename.includes('/index-'));
  const { modulePaths, requires } = start.metadata;
  const isLibrary = (path) => path.includes('node_modules');
  const part = (name, source, metadata) => ({
    ...start,
    filename: start.filename.replace(/index-\w{32}/, `${name}-${hashOf(source)}`),
    source,
    metadata: { ...start.metadata, ...metadata },
  });

  const theirs = modulePaths.filter(isLibrary);
  const ours = modulePaths.filter((path) => !isLibrary(path));
  const withoutRun = cutOut(start.source, theirs.map(idOf)).replace(RUN, '');
  const libraries = part('__libraries', withoutRun, { modulePaths: theirs });
  const app = part('index', cutOut(start.source, ours.map(idOf)), {
    modulePaths: ours,
    requires: [...requires, libraries.filename],
  });
  artifacts.splice(artifacts.indexOf(start), 1, libraries, app);
}

module.exports = { splitSharedCode, splitStart };
