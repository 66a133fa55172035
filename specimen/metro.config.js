const config = require('../metro.config');

/**
 * Puts the specimen page in the place of the app. SPECIMEN names the one family to bundle, so that
 * a family that does not compile today keeps nobody else from looking at theirs.
 */
config.resolver.resolveRequest = (context, name, platform) => {
  const family = /(\w+)\.specimen\.tsx$/.exec(name)?.[1];
  const only = process.env.SPECIMEN;
  if (family && only && family !== only) return { type: 'empty' };

  const isEntry = name === './index.ts' && context.originModulePath.endsWith('/.');
  return context.resolveRequest(context, isEntry ? './specimen/index.tsx' : name, platform);
};

module.exports = config;
