export * from './detailsFields';
export { detailsReferencesDataResultAtom } from './detailsReferences';
export { StepperAction } from './stepperOf';
export * from './unitFeatures';
