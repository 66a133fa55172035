import { requestAtoms } from '@core/usecase';
import { atom } from 'jotai';
import { DeleteAgentPostUseCase } from '../model/postUseCases';

interface DeleteRequest {
  postId: string | number;
  agentId: string | number;
}

export const [triggerDeletePostAtom, deletePostResultAtom] = requestAtoms(
  (invoke, { postId, agentId }: DeleteRequest) => invoke(DeleteAgentPostUseCase, postId, agentId),
);

export const isDeletingPostAtom = atom((get) => get(deletePostResultAtom)?.status === 'loading');

export const clearDeletePostResultAtom = atom(null, (_, set) => set(triggerDeletePostAtom, null));
