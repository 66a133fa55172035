export { AppInitializer } from './AppInitializer';
export { DatabaseInitializer } from './DatabaseInitializer';
export { LocaleInitializer } from './LocaleInitializer';
export { MMKVInitializer } from './MMKVInitializer';
export { SentryInitializer } from './SentryInitializer';
