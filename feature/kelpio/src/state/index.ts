export * from './agentAtoms';
export * from './placeAtoms';
export * from './queryAtom';
export * from './resultAtoms';
export * from './searchAtoms';
