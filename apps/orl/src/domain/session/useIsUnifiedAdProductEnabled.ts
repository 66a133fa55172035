import { useUser } from './useUser';

/** Whether the agent's paid products are those of both brands. */
export const useIsUnifiedAdProductEnabled = () =>
  useUser().user?.featureToggle?.isUnifiedAdProductAppEnabled;
