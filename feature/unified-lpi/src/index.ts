export { LpiEntrySource, toLpiEntrySource } from './LpiEntrySource';
export { DatePickerScreen as UnifiedLPIDatePickerScreen } from './period/DatePickerScreen';
export { UnifiedLPINavigationOptions } from './UnifiedLPINavigationOptions';
export { UnifiedLPINavigator } from './UnifiedLPINavigator';
