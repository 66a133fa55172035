export { LpiEntrySource, toLpiEntrySource } from './LpiEntrySource';
export { DatePickerScreen as UnifiedLPIDatePickerScreen } from './period/DatePickerScreen';
export { UnifiedLPIModule } from './UnifiedLPIModule';
export { UnifiedLPINavigationOptions } from './UnifiedLPINavigationOptions';
export { UnifiedLPINavigator } from './UnifiedLPINavigator';
