import { useLeave } from '@core/navigation';
import { deleteMultipleAgentMediaAction } from '@feature/agent-profile/media/coverAtoms';
import { normalizeMediaIds } from '@feature/agent-profile/media/coverMedia';
import { useAtomValue, useSetAtom } from 'jotai';
import { useConfirmation } from '../../../kit/useConfirmation';
import { useSaving } from '../../../kit/useSaving';
import { agentIdAtom } from '../../../state/rootAtoms';
import { useAgentsTranslation } from '../../../useAgentsTranslation';

/** Deletes media of the cover, when the agent is sure, and goes back. */
export function useDeleteMedia(question: string) {
  const translate = useAgentsTranslation();
  const leave = useLeave();
  const agentId = useAtomValue(agentIdAtom);
  const remove = useSetAtom(deleteMultipleAgentMediaAction);
  const confirm = useConfirmation();
  const finish = useSaving();

  return (ids: (number | undefined)[]) =>
    confirm(question, translate('delete'), async () => {
      const mediaIds = normalizeMediaIds(ids);
      const messages = {
        success: translate('deleted_successfully'),
        failure: translate('delete_photo_error'),
      };
      const isGone =
        mediaIds.length === 0 ||
        (agentId && (await finish(remove({ mediaIds, agentId }), messages)));
      if (isGone) leave();
    });
}
