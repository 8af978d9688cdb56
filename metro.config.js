const { createHash } = require('node:crypto');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The build's settings are written into the browser bundle, so what is cached holds only for the same settings.
const { exp } = getConfig(__dirname, { isPublicConfig: true, skipSDKVersionRequirement: true });
config.cacheVersion = createHash('sha256').update(JSON.stringify(exp)).digest('hex');

// The reader of QR codes in the browser.
config.resolver.assetExts.push('wasm');

// On phones the libraries' modules run when they are first needed, not all at the start. The app's own ones run while one
// waits for the first call, and would hold up the screens later on. What runs when it is needed is looked up at each use:
// the loops that sign the calls and run the workflows would do so thousands of times.
const runsAtOnce = (path) => !path.includes('/node_modules/') || /\/(@aws-crypto|@redux-saga)\//.test(path);
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (entries, options, getDependencies) => {
  const { transform } = await getTransformOptions(entries, options, getDependencies);
  const blockList = new Proxy({}, { has: (_list, path) => runsAtOnce(path) });
  return { transform: { ...transform, inlineRequires: options.platform !== 'web' && { blockList } } };
};

module.exports = config;
