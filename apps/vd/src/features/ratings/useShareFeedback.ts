import { sharing } from '@platform/sharing';
import { forgetFailure, useOutcomes } from '@vd/base/hooks/useOutcomes';
import { useStore } from '@vd/domain/useStore';

/** The sheet of apps opens once the press that asked for it has faded. */
const SHEET_DELAY = 50;

/** Hands the page where clients write reviews to another app. */
export function useShareFeedback() {
  const { agentRatingReview } = useStore();
  const { tellFailure } = useOutcomes();

  const share = (link?: string) => {
    setTimeout(async () => {
      try {
        await sharing.share({ url: link?.replaceAll(' ', '%20') });
      } catch {
        // There is nothing that the agent could do about it but to press again.
      }
    }, SHEET_DELAY);
  };

  const sayWhy = () =>
    tellFailure(
      agentRatingReview.shareUrlData?.statusInfo?.errorMessage,
      'agent_rating.share_url.error',
    );

  const handleShareButtonOnPress = () => {
    forgetFailure();
    return agentRatingReview.fetchShareUrl(() => {
      const link = agentRatingReview.shareUrlData?.responseData;
      if (link) share(link);
      else sayWhy(); // the service also refuses in a reply that counts as a success
    }, sayWhy);
  };

  return { handleShareButtonOnPress, share };
}
