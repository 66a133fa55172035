export { atomWithResult, setUpContainer } from './atomWithResult';
export { HydrateAtoms } from './HydrateAtoms';
export { ObservableUseCase } from './ObservableUseCase';
export type { ReportException } from './reporterException';
