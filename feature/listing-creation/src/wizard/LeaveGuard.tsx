import { useTranslate } from '@core/i18n';
import { tell } from '@core/notices';
import { useLeaveGuard } from '@core/questions';
import { CommonActions, useNavigation } from '@react-navigation/native';
import { useAtomValue, useStore } from 'jotai';
import { useEffect } from 'react';
import { flowAtom, watchOpening } from '../base/flowAtom';
import { hasChangesAtom } from '../draft/savedListingAtom';
import { ListingCreationTranslation } from '../ListingCreationTranslation';
import { isSavingAtom } from './saving/saveListing';

/** Set to leave the wizard without another question. */
export const isLeavingAtom = flowAtom(false);

/** Asks before something unsaved is left, whatever leads away from the wizard. */
export function LeaveGuard() {
  const host = useNavigation();
  const isLeaving = useAtomValue(isLeavingAtom);
  const t = useTranslate(ListingCreationTranslation.namespace);
  const isSaving = useAtomValue(isSavingAtom);
  const store = useStore();

  /** Whether nothing is left to lose. A wizard that closes after its save leads away by itself. */
  async function untilSaved() {
    const isStillOpen = watchOpening(store.get);
    await new Promise<void>((resolve) => {
      const stop = store.sub(isSavingAtom, () => {
        stop();
        resolve();
      });
    });
    const isSaved = isStillOpen() && !store.get(hasChangesAtom) && !store.get(isLeavingAtom);
    if (isSaved) tell({ text: t('listing_saved') });
    return isSaved;
  }
  useLeaveGuard(
    useAtomValue(hasChangesAtom) && !isLeaving,
    isSaving ? { text: t('still_saving'), until: untilSaved } : undefined,
  );

  useEffect(() => {
    // Closes the wizard, and not a screen that a message has brought over it meanwhile.
    if (isLeaving) host.dispatch({ ...CommonActions.goBack(), target: host.getState()?.key });
  }, [isLeaving, host]);
  return null;
}
