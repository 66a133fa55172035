const config = require('../metro.config');

/** Puts the blank app, or another that ENTRY names, in the place of the app. */
config.resolver.resolveRequest = (context, name, platform) => {
  const isEntry = name === './index.ts' && context.originModulePath.endsWith('/.');
  return context.resolveRequest(
    context,
    isEntry ? (process.env.ENTRY ?? './bench/blank.tsx') : name,
    platform,
  );
};

module.exports = config;
