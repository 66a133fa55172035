import { sharing } from '@platform/sharing';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useGlobalSnackbar } from '@vd/base/overlays/overlays';
import { useStore } from '@vd/domain/useStore';

/** The sheet of apps opens once the press that asked for it has faded. */
const SHEET_DELAY = 50;

/** Hands the page where clients write reviews to another app. */
export function useShareFeedback() {
  const { agentRatingReview } = useStore();
  const { formatMessage } = useLocalize();
  const snackbar = useGlobalSnackbar();

  const share = (link?: string) => {
    setTimeout(async () => {
      try {
        await sharing.share({ url: link?.replaceAll(' ', '%20') });
      } catch {
        // There is nothing that the agent could do about it but to press again.
      }
    }, SHEET_DELAY);
  };

  const tellFailure = () =>
    snackbar.show({
      message:
        agentRatingReview.shareUrlData?.statusInfo?.errorMessage ||
        formatMessage({ id: 'agent_rating.share_url.error' }),
    });

  const handleShareButtonOnPress = () =>
    agentRatingReview.fetchShareUrl(() => {
      const link = agentRatingReview.shareUrlData?.responseData;
      if (link) share(link);
      else tellFailure(); // the service also refuses in a reply that counts as a success
    }, tellFailure);

  return { handleShareButtonOnPress, share };
}
