import { useLeave } from '@core/navigation';
import { useQuestion } from '@core/questions';
import { deleteMultipleAgentMediaAction } from '@feature/agent-profile/media/coverAtoms';
import { normalizeMediaIds } from '@feature/agent-profile/media/coverMedia';
import { useAtomValue, useSetAtom } from 'jotai';
import type { Save } from '../../../kit/useSaving';
import { agentIdAtom } from '../../../state/rootAtoms';
import { useAgentsTranslation } from '../../../useAgentsTranslation';

/** Deletes media of the cover, when the agent is sure, and goes back. */
export function useDeleteMedia(title: string, save: Save) {
  const translate = useAgentsTranslation();
  const leave = useLeave();
  const agentId = useAtomValue(agentIdAtom);
  const remove = useSetAtom(deleteMultipleAgentMediaAction);
  const ask = useQuestion();

  return async (ids: (number | undefined)[]) => {
    const mediaIds = normalizeMediaIds(ids);
    if (!agentId || !(await ask({ title, answer: translate('delete') }))) return;
    save(() => remove({ mediaIds, agentId }), leave, {
      success: translate('deleted_successfully'),
      failure: translate('delete_photo_error'),
    });
  };
}
