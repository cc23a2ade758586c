const { createHash } = require('node:crypto');
const http = require('node:http');
const { pipeline } = require('node:stream');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('woff2');
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Default imports too are then evaluated on first use only.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS ??= '0';

// In brackets a module is compiled while the file still loads, and not when the app waits for it.
config.transformer.minifierConfig.output.wrap_func_args = true;

// A browser in which an error is thrown reads all of the script again that is running. While react-native-web
// starts some are thrown, and caught: by then this script has ended.
config.serializer.getRunModuleStatement = (module, prefix) => {
  const run = `${prefix}__r(${module})`;
  return `typeof document==='undefined'?${run}:queueMicrotask(()=>${run});`;
};

/**
 * Code that several pages share lies in one file, which grows with every feature. Expo loads it before the app
 * starts; here `importCode` does, once a page needs it.
 */
config.transformer.asyncRequireModulePath = `${__dirname}/src/platform/importCode`;
const serialize = config.serializer.customSerializer;
config.serializer.customSerializer = async (...build) => {
  const result = await serialize(...build);
  const fileOf = (name) =>
    result.artifacts?.find(({ type, filename }) => type === 'js' && filename.includes(name));
  const shared = fileOf('/__common-');
  const loader = fileOf('/__expo-metro-runtime-');
  if (!shared || !loader) return result;

  const { filename } = loader;
  loader.source += `\nglobalThis.sharedCode="/${shared.filename}";`;
  const hash = createHash('md5').update(loader.source).digest('hex');
  loader.filename = filename.replace(/\w{32}/, hash);
  shared.metadata.isAsync = true;
  for (const { metadata } of result.artifacts)
    metadata.requires = metadata.requires
      ?.filter((file) => file !== shared.filename)
      .map((file) => (file === filename ? loader.filename : file));
  return result;
};

// Persian letters stay letters: written as escapes they are three times as long.
config.transformer.minifierConfig.output.ascii_only = false;

// While developing, the bank answers at the app's own address, so that browsers and phones need only one.
const bank = process.env.SANDBOX_BANK;
if (bank) {
  config.server.enhanceMiddleware = (metro) => (request, response, next) => {
    if (!/^\/(api|sandbox)\//.test(request.url)) return metro(request, response, next);
    const { method, headers, url } = request;
    const forwarded = http.request(bank + url, { method, headers }, (answer) => {
      // An answer that breaks off does so for the app too.
      response.writeHead(answer.statusCode, answer.headers).flushHeaders();
      pipeline(answer, response, () => {});
    });
    forwarded.on('error', () => response.destroy());
    return request.pipe(forwarded);
  };
}

module.exports = config;
