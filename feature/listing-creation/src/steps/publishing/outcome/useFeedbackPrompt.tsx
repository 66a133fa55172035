import { useScreenEventTracker } from '@core/analytics';
import { useTranslate } from '@core/i18n';
import { AgentScope } from '@core/lifecycle';
import { useGateway } from '@core/sheets/gatewayContext';
import { SHEETS } from '@core/sheets/SheetHost';
import { NavigationContainerRefContext } from '@react-navigation/native';
import { ThumbsDownOutline, ThumbsUpOutline } from '@tessel/icons';
import { useStore } from 'jotai';
import { useContext } from 'react';
import { listingAtom } from '../../../draft/listingAtoms';
import type { AlertData } from '../../../kit/alertAtoms';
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
  const untilAway = useUntilAway();

  function ask(shell: HostShell, until: Promise<void>) {
    const listingId = String(store.get(listingAtom)?.listingId ?? '');
    const send = (action: 'close' | 'yes' | 'no') =>
      track('listing_creation_feedback_prompt_click', {
        label: 'feedback_prompt_click',
        listing_id: listingId,
        action,
      });
    const button = { variant: 'light', rounded: true } as const;
    const question: AlertData = {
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
    };
    shell.showAlert(question, until);
  }

  return () => {
    if (!host) return;
    const isSameAgent = AgentScope.watch();
    const away = untilAway();
    const waiting = setTimeout(() => isSameAgent() && ask(host, away), pause);
    away.then(() => clearTimeout(waiting));
  };
}

/** Resolves when the agent turns to something else: to another page, or to a sheet over this one. */
function useUntilAway() {
  const screens = useContext(NavigationContainerRefContext);
  const sheets = useGateway();
  const getPage = () => screens?.getCurrentRoute()?.key;
  return async () => {
    const page = getPage();
    const ends: ((() => void) | undefined)[] = [];
    await new Promise<void>((resolve) => {
      ends.push(screens?.addListener('state', () => getPage() !== page && resolve()));
      ends.push(sheets.whenCovered(SHEETS, resolve));
    });
    for (const end of ends) end?.();
  };
}
