import type { FormFields } from '@core/services/form';
import { mediaIds, saveCoverAtom } from '@feature/agent-profile/media/coverAtoms';
import { normalizeMediaIds } from '@feature/agent-profile/media/coverMedia';
import { useAtomValue, useSetAtom, useStore } from 'jotai';
import { useReturnToProfile } from '../../../kit/useReturnToProfile';
import type { Save } from '../../../kit/useSaving';
import { agentIdAtom } from '../../../state/rootAtoms';

/** Puts one new medium in the place of the whole cover, and returns to the profile. */
export function useReplaceCover(save: Save) {
  const returnToProfile = useReturnToProfile();
  const { get } = useStore();
  const agentId = useAtomValue(agentIdAtom);
  const present = useAtomValue(mediaIds);
  const replace = useSetAtom(saveCoverAtom);
  return (uploadFor: (agentId: number) => FormFields) => {
    if (!agentId) return;
    const uploadParamsList = [uploadFor(agentId)];
    save(() => {
      // An earlier attempt may have left something there.
      const mediaIdsToDelete = normalizeMediaIds([...present, ...get(mediaIds)]);
      return replace({ mediaIdsToDelete, uploadParamsList, existingMedia: [], agentId });
    }, returnToProfile);
  };
}
