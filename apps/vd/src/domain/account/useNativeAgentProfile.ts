import { NavigationService } from '@vd/base/navigation/NavigationService';
import { AGENT_PROFILE, EDIT_PROFILE } from '@vd/base/navigation/routes';
import type { AppStore } from '@vd/domain/AppStore';
import { useStore } from '@vd/domain/useStore';
import { useState } from 'react';

// Their callers observe the stores.

export const NATIVE_AGENT_PROFILE_V2_FEATURE_KEY = 'native-profile-v2';
export const AgentAccountSubType = { Developer: 'DEVELOPER' } as const;

/** From then on the agent is no longer led to the seller section. */
const endOfNudges = Date.UTC(2026, 3, 16);

const hasProfile = ({ features, profile }: AppStore, ...flags: string[]) =>
  flags.every((flag) => features.data[flag]) &&
  profile.profileData.webUser?.accountRule?.accountSubtype !== AgentAccountSubType.Developer;

export const useProfileV2 = () =>
  hasProfile(useStore(), 'agent-profile-v2', 'agent-profile-v2-entry-point');

export const useNativeAgentProfile = () =>
  hasProfile(useStore(), NATIVE_AGENT_PROFILE_V2_FEATURE_KEY);

/** Opens the form of the agent's profile. */
export const editProfile = (store: AppStore) =>
  store.features.whenKnown(() => {
    const isNative = hasProfile(store, NATIVE_AGENT_PROFILE_V2_FEATURE_KEY);
    NavigationService.navigate(isNative ? AGENT_PROFILE : EDIT_PROFILE);
  });

/** Whether to lead the agent to the seller section of the public profile. */
export function useVendaroNudges() {
  const { shouldShowSellerProfileSection, hasVisitedAgentProfileV2 } = useStore().agentProfile;
  const [isInTime] = useState(() => Date.now() < endOfNudges);
  const isProfileOn = useProfileV2();
  return isProfileOn && shouldShowSellerProfileSection && !hasVisitedAgentProfileV2 && isInTime;
}
