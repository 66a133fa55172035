/*
 * Posts a picture as the agent's photo, together with the agent's id and name, and returns the
 * outcome instead of throwing.
 */
import { failure } from '@core/result';
import type { ProfilePicture } from '@core/services/media';
import { useAtomValue, useSetAtom } from 'jotai';
import { agentNameAtom } from '../../state/profileAtoms';
import { agentIdAtom } from '../../state/rootAtoms';
import { postNewAgentProfilePictureActionAtom } from './photoAtoms';

/** Makes a file the agent's photo, once it is ready. */
export function useUploadPicture() {
  const agentId = useAtomValue(agentIdAtom);
  const agentName = useAtomValue(agentNameAtom);
  const post = useSetAtom(postNewAgentProfilePictureActionAtom);
  return async (preparing: Promise<ProfilePicture['file']> | ProfilePicture['file']) => {
    // Without an agent nothing is posted, and the caller gets undefined.
    if (!agentId) return undefined;
    try {
      // The file is awaited inside the try, so an error in preparing it becomes a failure like one
      // in posting.
      return await post({ agentId, agentName, file: await preparing });
    } catch (error) {
      return failure(error);
    }
  };
}
