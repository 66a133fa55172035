import { useStore } from '@vd/domain/useStore';
import { OverlayLoadingView } from '@vd/kit/OverlayLoadingView';
import { ServerErrorView } from '@vd/kit/ServerErrorView';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ProfileForm, type ProfileFormProps } from '../editing/ProfileForm';

interface Props {
  route: { params?: ProfileFormProps };
}

/** The agent's profile. Nothing can be changed before it is there: the whole of it is saved. */
export const EditProfileScreen = observer(({ route }: Props) => {
  const { auth, profile } = useStore();
  const { agentId } = auth;
  const { fetchProfile } = profile;
  // A link leads here from screens that do not ask for it.
  useEffect(() => void (agentId && fetchProfile({ agentId })), [agentId, fetchProfile]);

  if (profile.profileData.id) return <ProfileForm {...route.params} />;
  if (profile.fetchInfo.loading || !agentId) return <OverlayLoadingView />;
  return <ServerErrorView onPressTryAgain={() => void fetchProfile({ agentId })} />;
});
