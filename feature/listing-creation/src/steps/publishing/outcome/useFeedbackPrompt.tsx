import { useScreenEventTracker } from '@core/analytics';
import { useTranslate } from '@core/i18n';
import { AgentScope } from '@core/lifecycle';
import { ThumbsDownOutline, ThumbsUpOutline } from '@tessel/icons';
import { useStore } from 'jotai';
import { useContext } from 'react';
import { listingAtom } from '../../../draft/listingAtoms';
import { ListingCreationTranslation } from '../../../ListingCreationTranslation';
import { type HostShell, HostShellContext } from './HostShellContext';

/** The agent reads first that the listing is posted, in milliseconds. */
const pause = 4500;

/** Asks how creating the listing went, over the screen that follows the wizard. */
export function useFeedbackPrompt() {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const host = useContext(HostShellContext);
  const track = useScreenEventTracker();
  const store = useStore();

  function ask(shell: HostShell) {
    const listingId = String(store.get(listingAtom)?.listingId ?? '');
    const send = (action: 'close' | 'yes' | 'no') =>
      track('listing_creation_feedback_prompt_click', {
        label: 'feedback_prompt_click',
        listing_id: listingId,
        action,
      });
    const button = { variant: 'light', rounded: true } as const;
    shell.showAlert({
      color: 'dark',
      description: t('feedbacks_lcv3_alert_message'),
      offsetBottomNav: true,
      showPrefixIcon: false,
      autoHide: false,
      dismissable: true,
      onClose: () => send('close'),
      ctas: [
        {
          ...button,
          label: t('feedbacks_lcv3_yes'),
          icon: <ThumbsUpOutline />,
          onClick() {
            send('yes');
            shell.showAlert({
              color: 'green',
              description: t('feedbacks_lcv3_message_success'),
              offsetBottomNav: true,
            });
          },
        },
        {
          ...button,
          label: t('feedbacks_lcv3_no'),
          icon: <ThumbsDownOutline />,
          onClick() {
            send('no');
            shell.openFeedbackForm(listingId);
          },
        },
      ],
    });
  }

  return () => {
    if (!host) return;
    const isSameAgent = AgentScope.watch();
    setTimeout(() => isSameAgent() && ask(host), pause);
  };
}
