import type { FormFields } from '@core/services/form';
import { deleteThenUploadMultipleAction, mediaIds } from '@feature/agent-profile/media/coverAtoms';
import { useAtomValue, useSetAtom } from 'jotai';
import type { Save } from '../../../kit/useSaving';
import { Screen } from '../../../Screen';
import { agentIdAtom } from '../../../state/rootAtoms';
import { useProfileNavigation } from '../../../useProfileNavigation';

/** Puts one new medium in the place of the whole cover, and returns to the profile. */
export function useReplaceCover(save: Save) {
  const navigation = useProfileNavigation();
  const agentId = useAtomValue(agentIdAtom);
  const mediaIdsToDelete = useAtomValue(mediaIds);
  const replace = useSetAtom(deleteThenUploadMultipleAction);
  return (uploadFor: (agentId: number) => FormFields) => {
    if (!agentId) return;
    const uploadParamsList = [uploadFor(agentId)];
    save(
      () => replace({ mediaIdsToDelete, uploadParamsList, existingMedia: [], agentId }),
      () => navigation.popTo(Screen.AgentProfile),
    );
  };
}
