import { featureStore } from '@vd/state/featureStore';
import { AgentVerification } from './AgentVerification';

export const agentVerificationOf = featureStore(
  ({ auth, appState, features }) => new AgentVerification(auth, appState, features),
);
