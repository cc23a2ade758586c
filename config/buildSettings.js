const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { BlockList, isIP } = require('node:net');
const { parseEnv } = require('node:util');

const PREFIX = 'EXPO_PUBLIC_';

/** A hash of the settings that the bundler writes into the code. */
const fingerprint = (env) =>
  createHash('sha256')
    .update(
      JSON.stringify(
        Object.entries(env)
          .filter(([name]) => name.startsWith(PREFIX))
          .sort(),
      ),
    )
    .digest('hex');

// The AES vector is missing here: it is part of the bank's protocol, and the sandbox has the real one.
const keys = ['REDUX_KEY', 'MIGRATION_KEY', 'AES_MASK', 'GET_PERSONAL_INFO_SECRET', 'CUSTOMER_CIF'];
const addresses = [
  'API_HOST',
  'PRODUCTION_HOST',
  'PREPRODUCTION_HOST',
  'APP_PAGE',
  'PUBLIC_SITE',
  'WEB_COUNTER',
  'MAP_TILES',
  'SURVEY_URL',
];
const texts = ['SERVICE_NUMBER'];
const optionalAddresses = ['TEST_HOST', 'STAGING_HOST', 'WEB_MAP_PAGE'];
const forms = { AES_MASK: /^[\da-f]{32}$/i, CUSTOMER_CIF: /^\d{12}$/ };

const privateAddresses = new BlockList();
for (const [start, length] of [
  ['127.0.0.0', 8],
  ['10.0.0.0', 8],
  ['172.16.0.0', 12],
  ['192.168.0.0', 16],
])
  privateAddresses.addSubnet(start, length);
privateAddresses.addAddress('::1', 'ipv6');

/** Whether the server can't be the real bank's: it is on this machine, in its network, or named for tests. */
function isPrivate(address) {
  if (!/^https?:\/\//i.test(address) || !URL.canParse(address)) return false;
  const host = new URL(address).hostname.replace(/^\[|\]$/g, '');
  const version = isIP(host);
  return version ? privateAddresses.check(host, `ipv${version}`) : /(^|\.)(localhost|local|test)$/.test(host);
}

/** What is wrong with these settings. Expo takes those that aren't set from `.env`, which has the sandbox's. */
function faultsOf(env) {
  const valueFor = (name) => env[PREFIX + name];
  if (valueFor('ENVIRONMENT') === 'sandbox')
    return valueFor('API_HOST') && !isPrivate(valueFor('API_HOST'))
      ? [`${PREFIX}ENVIRONMENT is "sandbox", but ${PREFIX}API_HOST is no local or private server`]
      : [];

  const sandbox = parseEnv(readFileSync(`${__dirname}/../.env`, 'utf8'));
  const faultOf = (name) => {
    const value = valueFor(name);
    if (!value) return optionalAddresses.includes(name) ? undefined : 'is not set';
    if (value === sandbox[PREFIX + name]) return "is the sandbox's";
    if (forms[name] && !forms[name].test(value)) return 'has the wrong form';
    const isAddress = !keys.includes(name) && !texts.includes(name);
    return isAddress && !value.startsWith('https://') ? 'is no https address' : undefined;
  };
  return [...addresses, ...optionalAddresses, ...texts, ...keys]
    .filter(faultOf)
    .map((name) => `${PREFIX}${name} ${faultOf(name)}`);
}

function checkSettings(env) {
  const faults = faultsOf(env);
  if (faults.length)
    throw new Error(['These settings make no release (see RELEASE.md):', ...faults].join('\n  '));
}

module.exports = { checkSettings, fingerprint };
