/*
 * Prepares a prompt that asks the agent about creating a listing; nothing appears until the
 * returned function is called. The alert does not hide by itself but waits for an answer or for
 * being closed. Each outcome sends its own analytics action with the listing id; a yes also shows
 * a toast, and a no also opens the feedback form.
 */
import { Icon } from '@tessel/icon';
import {
  CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline,
  ThumbsDownOutline,
  ThumbsUpOutline,
} from '@tessel/icons';
import { useAnalytics, useFeedback, useGlobalAlertTessel, useGlobalToast } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { FeedbackType } from '@vd/shell/overlays/feedback/feedbackContext';
import { FEEDBACK_PROMPT_CLICK } from '../events';

/** Asks how creating a listing went, over whatever screen comes next. */
export function useListingCreationFeedback(listingId: number) {
  const alert = useGlobalAlertTessel();
  const toast = useGlobalToast();
  const feedback = useFeedback();
  const { feedbackAnalytics } = useAnalytics();
  const { formatMessage } = useLocalize();
  const text = (id: string) => formatMessage({ id });

  // Ties each action to the listing, so that close, yes and no can be told apart and still be
  // traced to the same one.
  const send = (action: 'close' | 'yes' | 'no') =>
    feedbackAnalytics.sendAnalytics({ listing_id: listingId, action }, FEEDBACK_PROMPT_CLICK);

  return {
    showListingCreationFeedbackPrompt: () =>
      alert.show({
        color: 'dark',
        showPrefixIcon: false,
        autoHide: false,
        dismissable: true,
        offsetBottomNav: true,
        description: text('feedbacks.lcv3.alert.message'),
        onClose: () => send('close'),
        ctas: [
          {
            variant: 'light',
            rounded: true,
            label: text('upsell.summary.feedback.up'),
            icon: <ThumbsUpOutline />,
            onClick() {
              toast.show({
                message: text('feedbacks.lcv3.message.success'),
                icon: (
                  <Icon
                    icon={CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline}
                    height={24}
                    color="icon/active/tertiary"
                  />
                ),
              });
              send('yes');
            },
          },
          {
            variant: 'light',
            rounded: true,
            label: text('upsell.summary.feedback.down'),
            icon: <ThumbsDownOutline width={24} height={24} />,
            onClick() {
              // The answer is recorded before the form opens, so it counts even if the agent
              // leaves the form empty.
              send('no');
              // The listing id goes along as metadata, to tie what comes from the form to this
              // listing.
              feedback.show({ type: FeedbackType.Lcv3, metadata: listingId });
            },
          },
        ],
      }),
  };
}
