import { useTranslate } from '@core/i18n';
import { tell } from '@core/notices';
import { useNavigation } from '@react-navigation/native';
import { useAtomValue, useSetAtom, useStore } from 'jotai';
import { watchOpening } from '../../../base/flowAtom';
import { showAlertAtom } from '../../../kit/alertAtoms';
import { ListingCreationTranslation } from '../../../ListingCreationTranslation';
import { loadPlatformPostingActionAtom } from '../offerings/adsProducts';
import { pricesAtom } from '../offerings/prices';
import { readOutcome } from '../outcome/readOutcome';
import { useFollowUp } from '../outcome/useFollowUp';
import { packageNameAtom } from '../packageNameAtom';
import type { ListingActionType } from './baseActionTypeAtom';
import { listingActionDetailsAtom } from './listingActionDetailsAtom';
import { isPostedAtom, postingLoadingAtom, postListingActionAtom } from './postListing';

/** For a message that the next screen would cover, in milliseconds. */
const READING_TIME = 1500;

/** Ends the wizard: by posting the listing, or without when there is nothing to post. */
export function usePosting() {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const store = useStore();
  const followUp = useFollowUp();
  const wizard = useNavigation().getParent();
  const { isLoading } = useAtomValue(postingLoadingAtom);
  const setPosting = useSetAtom(postingLoadingAtom);

  /** Runs one action at a time, and says so. */
  async function run(action: (actionType: ListingActionType) => Promise<unknown>) {
    if (store.get(postingLoadingAtom).isLoading) return;
    const { actionType } = store.get(listingActionDetailsAtom);
    setPosting({ isLoading: true, actionType });
    try {
      await action(actionType);
    } finally {
      setPosting({ isLoading: false });
    }
  }

  /** Resolves when the agent knows what came of it. */
  const post = () =>
    run(async (actionType) => {
      const isStillOpen = watchOpening(store.get);
      const packageName = store.get(packageNameAtom);
      const settlement = await store.set(postListingActionAtom);
      if (!settlement) return;
      const { isPosted, alert } = readOutcome(settlement, { t, actionType, packageName });
      // A link may have brought another listing to the wizard, or a message another screen.
      if (!isStillOpen() || !wizard?.isFocused()) {
        tell({ text: alert.description, isFailure: !isPosted });
      }
      if (!isStillOpen()) return;
      store.set(showAlertAtom, alert);

      if (isPosted) {
        store.set(isPostedAtom, true);
        followUp(new Promise((resolve) => setTimeout(resolve, READING_TIME)));
      } else {
        // A price that has changed is refused until the agent has read the new one.
        store.set(pricesAtom);
        store.set(loadPlatformPostingActionAtom);
      }
    });

  const save = () => run(() => followUp());

  return { isLoading, post, save };
}
