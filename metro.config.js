const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A built page runs each file when it is first needed: running all of them before the first screen takes a phone's
// processor a noticeable while.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (entries, options, getDependencies) => {
  const { transform, ...others } = await getTransformOptions(entries, options, getDependencies);
  return { ...others, transform: { ...transform, inlineRequires: options.platform === 'web' && !options.dev } };
};

// The benchmark compares the application with an empty one that is built in the same way.
if (process.env.EMPTY_APP) {
  const index = path.join(__dirname, 'index.ts');
  config.resolver.resolveRequest = (context, name, platform) => {
    if (context.originModulePath !== index || !name.startsWith('./src/app/')) {
      return context.resolveRequest(context, name, platform);
    }
    return name.endsWith('/App')
      ? { type: 'sourceFile', filePath: path.join(__dirname, 'bench/EmptyApp.tsx') }
      : { type: 'empty' };
  };
}

module.exports = config;
