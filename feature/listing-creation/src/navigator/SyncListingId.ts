import { useAtom, useAtomValue } from 'jotai';
import { useEffect } from 'react';
import { listingAtom } from '../core/listingAtoms';
import { listingCreationIdAtom } from '../core/parameterAtoms';

/** Names the draft that was prepared. From then on the wizard works on no other. */
export function SyncListingId() {
  const preparedId = useAtomValue(listingAtom)?.id;
  const [draftId, setDraftId] = useAtom(listingCreationIdAtom);
  useEffect(() => {
    if (preparedId && !draftId) setDraftId(preparedId);
  }, [preparedId, draftId, setDraftId]);
  return null;
}
