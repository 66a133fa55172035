import { useTranslate } from '@core/i18n';
import { tell } from '@core/notices';
import { useNavigation } from '@react-navigation/native';
import { useAtomValue, useSetAtom, useStore } from 'jotai';
import { useContext } from 'react';
import { watchOpening } from '../../../base/flowAtom';
import { tellHostOf } from '../../../base/hostMessages';
import { listingAtom } from '../../../draft/listingAtoms';
import { showAlertAtom } from '../../../kit/alertAtoms';
import { ListingCreationTranslation } from '../../../ListingCreationTranslation';
import { loadPlatformPostingActionAtom } from '../offerings/adsProducts';
import { HostShellContext } from '../outcome/HostShellContext';
import { readOutcome } from '../outcome/readOutcome';
import { useFollowUp } from '../outcome/useFollowUp';
import { packageNameAtom } from '../packageNameAtom';
import { listingActionDetailsAtom } from '../posting/listingActionDetailsAtom';
import { isPostedAtom, postingLoadingAtom, postListingActionAtom } from '../posting/postListing';
import { pricesAtom } from '../posting/prices';

/** Ends the wizard: by posting the listing, or without when there is nothing to post. */
export function usePosting() {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const store = useStore();
  const followUp = useFollowUp();
  const wizard = useNavigation().getParent();
  const host = useContext(HostShellContext);
  const { isLoading } = useAtomValue(postingLoadingAtom);
  const setPosting = useSetAtom(postingLoadingAtom);

  /** Runs one action at a time, and none after the listing is posted: the question fades slowly. */
  async function run(action: () => Promise<unknown>) {
    if (store.get(postingLoadingAtom).isLoading || store.get(isPostedAtom)) return;
    const { actionType } = store.get(listingActionDetailsAtom);
    const isStillOpen = watchOpening(store.get);
    setPosting({ isLoading: true, actionType });
    try {
      await action();
    } finally {
      if (isStillOpen()) setPosting({ isLoading: false });
    }
  }

  /** Resolves when the agent knows what came of it. */
  const post = () =>
    run(async () => {
      const isStillOpen = watchOpening(store.get);
      const { listingId, projectName, propertyName } = store.get(listingAtom) ?? {};
      const packageName = store.get(packageNameAtom);
      const { actionName } = store.get(listingActionDetailsAtom);
      const settlement = await store.set(postListingActionAtom);
      if (!settlement) return;
      const { isPosted, alert } = readOutcome(settlement, {
        t,
        actionType: actionName,
        packageName,
      });
      // The wizard closes behind a posted listing. A link may have brought another one to it, or a
      // message another screen.
      const isHere = isStillOpen() && wizard?.isFocused();
      if (isHere && !isPosted) {
        store.set(showAlertAtom, alert);
      } else {
        const name = !isHere && (projectName || propertyName);
        const text = name ? `${name}: ${alert.description}` : alert.description;
        tell({ text, isFailure: alert.color !== 'green' });
      }

      if (isPosted && isStillOpen()) {
        store.set(isPostedAtom, true);
        // Who has left the wizard meanwhile may be busy with other listings.
        if (isHere) host?.showPosted?.();
        followUp();
        return;
      }
      // What was read before still holds, and offline there is nothing to be read.
      if (settlement.outcome === 'unsent') return;
      if (isPosted) tellHostOf();
      if (store.get(listingAtom)?.listingId === listingId) {
        // A price that has changed is refused until the agent has read the new one. A listing that was
        // opened again meanwhile stands on other portals by now.
        store.set(pricesAtom);
        store.set(loadPlatformPostingActionAtom);
      }
    });

  const save = () => run(() => followUp());

  return { isLoading, post, save };
}
