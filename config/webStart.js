const { splitSharedCode, splitStart } = require('./sharedCode');

const importCode = require.resolve('../src/platform/importCode.web.ts');

/** The first use of `Animated` would bring all code of lists with it, for these, which the app doesn't use. */
const animatedLists = /^\.\/components\/Animated(FlatList|SectionList)$/;

/** Shortens the start in browsers. The phones' bundles stay as Expo makes them. */
function speedUpWebStart({ resolver, serializer, transformer }) {
  resolver.resolveRequest = (context, name, platform) => {
    if (platform === 'web') {
      if (name === transformer.asyncRequireModulePath) return { type: 'sourceFile', filePath: importCode };
      if (animatedLists.test(name)) return { type: 'empty' };
    }
    return context.resolveRequest(context, name, platform);
  };

  const serialize = serializer.customSerializer;
  serializer.customSerializer = async (entry, preModules, graph, options) => {
    if (graph.transformOptions.platform !== 'web' || options.dev)
      return serialize(entry, preModules, graph, options);
    runOnFirstUse(graph);
    const result = await serialize(entry, preModules, graph, {
      ...options,
      getRunModuleStatement: runAfterScript,
    });
    const idOf = (path) => options.createModuleId(path);
    splitSharedCode(result.artifacts ?? [], graph, idOf);
    splitStart(result.artifacts ?? [], entry, graph, idOf);
    return result;
  };
}

/**
 * Expo's packages declare side effects, and tree shaking then runs at once every module that leads to them, even
 * by an `import()`: nearly all of ours. Undeclared, they run on first use, as in every other build, and their bare
 * imports still stay.
 */
function runOnFirstUse(graph) {
  for (const module of graph.dependencies.values())
    if (/node_modules[\\/]@?expo\b/.test(module.path)) module.sideEffects = null;
}

/**
 * A browser in which an error is thrown reads all of the script again that is running. While react-native-web
 * starts some are thrown, and caught: by then this script has ended. It saves a fifth of the start.
 */
const runAfterScript = (module, prefix = '') =>
  `queueMicrotask(()=>${prefix}__r(${JSON.stringify(module)}));`;

module.exports = { speedUpWebStart };
