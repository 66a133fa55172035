import { AgentNavigator } from '@feature/agent-profile/AgentNavigator';
import { AGENT_RATING_REVIEW } from '@vd/base/navigation/routes';
import type { MenuNavigation } from '@vd/domain/account/MenuNavigation';
import { useIsAgentRatingAvailable } from '@vd/domain/availability';
import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';

/** The public profile of the agent who is logged in. */
export const VdAgentNavigator = observer(({ navigation }: { navigation: MenuNavigation }) => {
  const { auth, agentRatingReview } = useStore();
  const { agentId } = auth;
  const { isAgentRatingAvailable } = useIsAgentRatingAvailable();
  const openRatings = () => {
    agentRatingReview.resetFilter(); // the rating is that of all reviews
    navigation.navigate(AGENT_RATING_REVIEW, { entrySource: 'agent-profile' });
  };
  return (
    <AgentNavigator
      key={agentId}
      agentId={agentId}
      onRatingsPress={isAgentRatingAvailable ? openRatings : undefined}
    />
  );
});
