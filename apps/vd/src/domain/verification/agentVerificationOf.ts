import { featureStore } from '@vd/domain/featureStore';
import { AgentVerification } from './AgentVerification';

export const agentVerificationOf = featureStore(
  ({ auth, appState, features }) => new AgentVerification(auth, appState, features),
);
