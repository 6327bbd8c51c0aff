const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const { putLicences } = require('./scripts/licences');

const config = getDefaultConfig(__dirname);

// A built page runs each file when it is first needed. Running all of them before the first screen would take 1.41 times
// the processor's time of an empty application, in place of 1.36. `npm run export:web` also leaves out live bindings:
// that is less code to run.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (entries, options, getDependencies) => {
  const { transform, ...others } = await getTransformOptions(entries, options, getDependencies);
  return {
    ...others,
    transform: { ...transform, inlineRequires: options.platform === 'web' && !options.dev },
  };
};

// Settings are written into the transformed files: others need files of their own.
const isSetting = ([name]) => /^EXPO_(PUBLIC|UNSTABLE)_/.test(name);
config.cacheVersion = JSON.stringify(Object.entries(process.env).filter(isSetting).sort());

// Expo adds the settings of these files to the environment, where they are missing. Pages in development would also read
// the files themselves, and put them before the environment.
config.resolver.blockList = [config.resolver.blockList, /\/\.env[^/]*$/].flat();

config.serializer.experimentalSerializerHook = putLicences(path.join(__dirname, 'src/screens/help/licences.ts'));

const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) => {
  const resolve = resolveRequest ?? context.resolveRequest;
  const from = path.relative(__dirname, context.originModulePath);
  // Lists keep their place while another screen covers theirs.
  if (platform === 'web' && name.endsWith('/measureLayout') && from.includes('@shopify/flash-list')) {
    return { type: 'sourceFile', filePath: path.join(__dirname, 'src/platform/listMeasures.web.ts') };
  }
  // Built in the same way: an empty application, which the benchmark compares with ours, and a host for the
  // developers' panel, which no screen of ours shows.
  const other = process.env.EMPTY_APP ? 'bench/EmptyApp.tsx' : process.env.TOOL_HOST ? 'e2e/ToolHost.tsx' : undefined;
  if (other && from === 'index.ts' && name.startsWith('./src/shell/')) {
    return name.endsWith('/App') ? { type: 'sourceFile', filePath: path.join(__dirname, other) } : { type: 'empty' };
  }
  // The application has its own animations for browsers, and gestures do without those of phones. The empty one keeps
  // the libraries as they come.
  if (platform === 'web' && name === 'react-native-reanimated' && !process.env.EMPTY_APP) return { type: 'empty' };
  return resolve(context, name, platform);
};

module.exports = config;
