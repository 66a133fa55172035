export { agentAtom } from './agentAtom';
export { atomWithResult } from './atomWithResult';
export { type Invoke, invokerOf, setUpContainer } from './containerAtom';
export { gatewayUseCase } from './gatewayUseCase';
export { HydrateAtoms } from './HydrateAtoms';
export { ObservableUseCase } from './ObservableUseCase';
export { ownedAtom } from './ownedAtom';
export type { ReportException } from './reporterException';
export { type Outcome, requestAtoms } from './requestAtoms';
