import { useStore } from '@vd/domain/useStore';

/** Who the agent is, as the shared features want to know it. Call it in an observer. */
export function useMountedAgent() {
  const { auth, profile } = useStore();
  const { id, webUser } = profile.profileData;
  const { code = '', accountType = '' } = webUser?.accountRule ?? {};
  return {
    agentId: String(auth.data?.user.agentId ?? webUser?.id ?? id ?? ''),
    packageType: code,
    accountType,
  };
}
