import { useLeaveGuard } from '@core/questions';
import { CommonActions, useNavigation } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { flowAtom } from '../base/flowAtom';
import { hasChangesAtom } from '../draft/savedListingAtom';

/** Set to leave the wizard without another question. */
export const isLeavingAtom = flowAtom(false);

/** Asks before something unsaved is left, whatever leads away from the wizard. */
export function LeaveGuard() {
  const host = useNavigation();
  const isLeaving = useAtomValue(isLeavingAtom);
  useLeaveGuard(useAtomValue(hasChangesAtom) && !isLeaving);

  useEffect(() => {
    // Closes the wizard, and not a screen that a message has brought over it meanwhile.
    if (isLeaving) host.dispatch({ ...CommonActions.goBack(), target: host.getState()?.key });
  }, [isLeaving, host]);
  return null;
}
