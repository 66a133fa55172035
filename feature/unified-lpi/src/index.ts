export { LpiEntrySource, toLpiEntrySource } from './LpiEntrySource';
export { UnifiedLPIModule } from './UnifiedLPIModule';
export { UnifiedLPINavigationOptions } from './UnifiedLPINavigationOptions';
export { UnifiedLPINavigator } from './UnifiedLPINavigator';
