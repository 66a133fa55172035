export * from './configAtoms';
export * from './hooks';
export * from './periodAtoms';
export * from './resultAtoms';
export * from './uiAtoms';
export { useUnifiedLPIUIState } from './useUnifiedLPIUIState';
