const { splitSharedCode, splitStart } = require('./sharedCode');

const importCode = require.resolve('../src/platform/importCode.web.ts');

/** The app uses neither of these, but the first use of `Animated` would load them, and all code of lists with them. */
const animatedLists = /^\.\/components\/Animated(FlatList|SectionList)$/;

/** Makes the web app start faster. The phones' bundles stay as Expo makes them. */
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
 * Runs the app after its script has ended. When an error is thrown, a browser parses the running script again, and
 * react-native-web throws and catches some as it starts. This saves a fifth of the start.
 */
const runAfterScript = (module, prefix = '') =>
  `queueMicrotask(()=>${prefix}__r(${JSON.stringify(module)}));`;

module.exports = { speedUpWebStart };
