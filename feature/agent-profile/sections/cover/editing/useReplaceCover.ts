import type { FormFields } from '@core/services/form';
import { deleteThenUploadMultipleAction, mediaIds } from '@feature/agent-profile/media/coverAtoms';
import { useAtomValue, useSetAtom } from 'jotai';
import { useSaving } from '../../../kit/useSaving';
import { Screen } from '../../../Screen';
import { agentIdAtom } from '../../../state/rootAtoms';
import { useProfileNavigation } from '../../../useProfileNavigation';

/** Puts one new medium in the place of the whole cover, and returns to the profile. */
export function useReplaceCover() {
  const navigation = useProfileNavigation();
  const agentId = useAtomValue(agentIdAtom);
  const mediaIdsToDelete = useAtomValue(mediaIds);
  const replace = useSetAtom(deleteThenUploadMultipleAction);
  const finish = useSaving();
  return async (uploadFor: (agentId: number) => FormFields) => {
    if (!agentId) return;
    const uploadParamsList = [uploadFor(agentId)];
    const saved = replace({ mediaIdsToDelete, uploadParamsList, existingMedia: [], agentId });
    if (await finish(saved)) navigation.popTo(Screen.AgentProfile);
  };
}
