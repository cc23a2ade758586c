const http = require('node:http');
const { pipeline } = require('node:stream');
const { getDefaultConfig } = require('expo/metro-config');
const { checkSettings, fingerprint } = require('./config/buildSettings');
const { speedUpWebStart } = require('./config/webStart');

checkSettings(process.env);

const config = getDefaultConfig(__dirname);

// The cache holds code with the settings written into it, and by itself doesn't notice when they change.
// All checkouts of a machine share it, and the entry of the map's web view names its checkout's folder.
config.cacheVersion = `${fingerprint(process.env)} ${__dirname}`;

config.resolver.assetExts.push('woff2');
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// These rest on internals of Expo: see config/README.md. The switch leaves them out.
if (!process.env.PLAIN_BUNDLES) {
  // Default imports too are then evaluated on first use only.
  process.env.EXPO_UNSTABLE_LIVE_BINDINGS ??= '0';
  speedUpWebStart(config);
}

// Persian letters stay letters: written as escapes they are three times as long.
config.transformer.minifierConfig.output.ascii_only = false;

// While developing, the bank answers at the app's own address, so that browsers and phones need only one.
const bank = process.env.SANDBOX_BANK;
if (bank) {
  // Expo reads `.env.local` too, whose release would get the demo customers' logins.
  if (process.env.EXPO_PUBLIC_ENVIRONMENT !== 'sandbox')
    throw new Error(
      'The sandbox bank needs the settings of .env. Those of a release belong into .env.production.local, not into .env.local.',
    );
  const paths = RegExp(process.env.SANDBOX_PATHS);
  config.server.enhanceMiddleware = (metro) => (request, response, next) => {
    if (!paths.test(request.url)) return metro(request, response, next);
    const { method, headers, url } = request;
    const forwarded = http.request(bank + url, { method, headers }, (answer) => {
      // An answer that breaks off does so for the app too.
      response.writeHead(answer.statusCode, answer.headers).flushHeaders();
      pipeline(answer, response, () => {});
    });
    forwarded.on('error', () => response.destroy());
    return request.pipe(forwarded);
  };

  // The debugger opens in a browser. By default each start tries to download a program for it, offline too.
  const { unstable_DefaultToolLauncher: debuggers } = require('@react-native/dev-middleware');
  debuggers.prepareDebuggerShell = async () => ({ code: 'not_implemented' });
  debuggers.launchDebuggerShell = debuggers.launchDebuggerAppWindow;
}

module.exports = config;
