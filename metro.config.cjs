const { createHash } = require('node:crypto');
const { writeFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Settings are written into the bundle, so what was made with others must not be taken from the cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = createHash('sha256').update(JSON.stringify(settings.sort())).digest('hex');

// For scripts/notices.ts: the files that a build is made of.
if (process.env.MODULES_LIST) {
  const paths = new Set();
  config.serializer.processModuleFilter = ({ path }) => Boolean(paths.add(path));
  process.on('exit', () => writeFileSync(process.env.MODULES_LIST, [...paths].join('\n')));
}

// While developing, the local service answers on the bundler's own address.
config.server.enhanceMiddleware = (bundler) => {
  const service = import('tsx/esm/api').then(async ({ tsImport }) => {
    const { createListener } = await tsImport('./service/main.ts', __filename);
    const { Control } = await tsImport('./service/control.ts', __filename);
    return createListener(new Control());
  });
  return async (request, response, next) => {
    const answers = await service;
    if (!(await answers(request, response))) bundler(request, response, next);
  };
};

module.exports = config;
