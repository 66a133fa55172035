import { featureStore } from '@vd/domain/featureStore';
import { ApexaAgent } from './ApexaAgent';

export const apexaAgentOf = featureStore(
  ({ auth, appState, features }) => new ApexaAgent(auth, appState, features),
);
