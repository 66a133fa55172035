import { requestAtoms } from '@core/usecase';
import { DeleteAgentPostUseCase } from '@feature/agent-profile/media/postUseCases';
import { atom } from 'jotai';

interface DeleteRequest {
  postId: string | number;
  agentId: string | number;
}

export const [triggerDeletePostAtom, deletePostResultAtom] = requestAtoms(
  (invoke, { postId, agentId }: DeleteRequest) => invoke(DeleteAgentPostUseCase, postId, agentId),
);

export const isDeletingPostAtom = atom((get) => get(deletePostResultAtom)?.status === 'loading');

export const clearDeletePostResultAtom = atom(null, (_, set) => set(triggerDeletePostAtom, null));
