import { featureStore } from '@vd/state/featureStore';
import { ApexaAgent } from './ApexaAgent';

export const apexaAgentOf = featureStore(
  ({ auth, appState, features }) => new ApexaAgent(auth, appState, features),
);
