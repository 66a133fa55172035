export * from '@core/result';
export { AuthTokenRecord } from './AuthTokenRecord';
export { MMKVRecord } from './MMKVRecord';
export { mmkvId } from './mmkvId';
export { StorageModule } from './StorageModule';
