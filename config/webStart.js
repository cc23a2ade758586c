const { createHash } = require('node:crypto');

const importCode = require.resolve('../src/platform/importCode.web.ts');

/** Shortens the start in browsers. The phones' bundles stay as Expo makes them. */
function speedUpWebStart({ resolver, serializer, transformer }) {
  resolver.resolveRequest = (context, name, platform) =>
    platform === 'web' && name === transformer.asyncRequireModulePath
      ? { type: 'sourceFile', filePath: importCode }
      : context.resolveRequest(context, name, platform);

  const serialize = serializer.customSerializer;
  serializer.customSerializer = async (entry, preModules, graph, options) => {
    if (graph.transformOptions.platform !== 'web' || options.dev)
      return serialize(entry, preModules, graph, options);
    const result = await serialize(entry, preModules, graph, {
      ...options,
      getRunModuleStatement: runAfterScript,
    });
    deferSharedCode(result.artifacts ?? []);
    return result;
  };
}

/**
 * A browser in which an error is thrown reads all of the script again that is running. While react-native-web
 * starts some are thrown, and caught: by then this script has ended. It saves a fifth of the start.
 */
const runAfterScript = (module, prefix = '') =>
  `queueMicrotask(()=>${prefix}__r(${JSON.stringify(module)}));`;

/**
 * Code that several pages share lies in one file, which grows with every feature. Expo loads it before the app
 * starts; here `importCode` does, once a page needs it.
 */
function deferSharedCode(artifacts) {
  const scripts = artifacts.filter(({ type }) => type === 'js');
  if (scripts.length === 1) return;

  const [shared, loader] = ['/__common-', '/__expo-metro-runtime-'].map((name) => {
    const found = scripts.find(({ filename }) => filename.includes(name));
    if (!found) throw new Error(`Expo has made no file ${name}…: config/webStart.js needs its new name.`);
    return found;
  });

  const { filename } = loader;
  loader.source += `\nglobalThis.sharedCode="/${shared.filename}";`;
  const hash = createHash('md5').update(loader.source).digest('hex');
  loader.filename = filename.replace(/\w{32}/, hash);
  shared.metadata.isAsync = true;
  for (const { metadata } of artifacts)
    metadata.requires = metadata.requires
      ?.filter((file) => file !== shared.filename)
      .map((file) => (file === filename ? loader.filename : file));
}

module.exports = { speedUpWebStart };
