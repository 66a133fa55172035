const { createHash } = require('node:crypto');
const { basename, parse, relative } = require('node:path');
const { addParamsToDefineCall } = require('@expo/metro/metro-transform-plugins');
const { codeOf, describeModule, isOpened } = require('./describeModule');
const { everything, planParts } = require('./planParts');

/**
 * Cuts the browser's bundle where the code says `import()`. Expo would put all that two such parts
 * have in common into one file, which every start loads. `parts.json` lists what has gone where.
 */
exports.splitParts = (serialize) => async (entry, preModules, graph, options) => {
  const { splitChunks, includeSourceMaps } = options.serializerOptions ?? {};
  if (!splitChunks || includeSourceMaps) return serialize(entry, preModules, graph, options);

  const serializerOptions = { ...options.serializerOptions, splitChunks: false };
  const bundle = await serialize(entry, preModules, graph, { ...options, serializerOptions });
  const whole = bundle.artifacts.find(({ type }) => type === 'js');

  const modules = new Map(
    [...graph.dependencies].map(([path, module]) => [path, describeModule(module)]),
  );
  const runFirst = options.runBeforeMainModule.filter((path) => modules.has(path));
  modules.get(entry).uses.push(...runFirst.map((path) => [path, everything]));
  const [start, ...others] = planParts(entry, modules);

  const idOf = options.createModuleId;
  const addressOf = ({ name }) => {
    const hash = createHash('md5')
      .update(name + whole.source)
      .digest('hex');
    const { dir, name: file } = parse(name);
    return `${parse(whole.filename).dir}/${file === 'index' ? basename(dir) : file}-${hash}.js`;
  };
  const define = (path) => {
    const module = graph.dependencies.get(path);
    const dependencies = [...module.dependencies.values()];
    const ids = dependencies.map(({ absolutePath }) => (absolutePath ? idOf(absolutePath) : null));
    const paths = dependencies
      .filter(isOpened)
      .map(({ absolutePath }) => [
        idOf(absolutePath),
        others
          .filter(({ users }) => users.includes(absolutePath))
          .map((file) => `/${addressOf(file)}`),
      ]);
    const dependencyMap = paths.length > 0 ? { ...ids, paths: Object.fromEntries(paths) } : ids;
    return addParamsToDefineCall(codeOf(module), idOf(path), dependencyMap);
  };
  const artifactOf = (file, isAsync, lines) => ({
    ...whole,
    filename: addressOf(file),
    metadata: { ...whole.metadata, isAsync },
    source: lines.join('\n'),
  });

  const shorten = (path) => relative(options.projectRoot, path);
  const report = [start, ...others].map((file) => ({
    file: addressOf(file),
    parts: file.users.map(shorten),
    modules: file.modules.map((path) => [shorten(path), modules.get(path).size, idOf(path)]),
  }));

  // The bundle is made of scripts, modules, and calls of the modules that run first.
  const lines = whole.source.split(/\n(?=__d\(|__r\()/);
  const isCall = (line) => line.startsWith('__r(');
  const isModule = (line) => line.startsWith('__d(');
  return {
    ...bundle,
    artifacts: [
      ...bundle.artifacts.filter((artifact) => artifact !== whole),
      artifactOf(start, false, [
        ...lines.filter((line) => !isCall(line) && !isModule(line)),
        ...start.modules.map(define),
        // Not while the file itself still runs: whenever the browser then notes who asked for
        // something, it reads the whole file once more.
        'queueMicrotask(()=>{',
        ...lines.filter(isCall),
        '(load=>{__loadBundleAsync=files=>Promise.all(files.map(load))})(__loadBundleAsync)',
        '});',
      ]),
      ...others.map((file) =>
        artifactOf(file, true, [
          '//# allFunctionsCalledOnLoad', // a browser prepares them beside the start, not in it
          ...file.modules.map(define),
        ]),
      ),
      { ...whole, type: 'json', filename: 'parts.json', source: JSON.stringify(report) },
    ],
  };
};
