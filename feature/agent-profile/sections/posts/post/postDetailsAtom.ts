import { MediaTypes } from '@core/services/media';
import { getMimeType, MimeType } from '@feature/agent-profile/media/getMimeType';
import { type Atom, atom } from 'jotai';
import { applyMaskingToString } from '../../../applyMaskingToString';
import { agentProfileAtom } from '../../../state/profileAtoms';

interface PostDetails {
  title: string;
  description?: string;
  mediaUrl?: string;
  mediaType: typeof MediaTypes.Image | typeof MediaTypes.Pdf;
  externalLink?: string;
}

type Id = string | number;

const kept = new Map<Id, Atom<PostDetails>>();

const detailsAtomOf = (postId: Id) =>
  atom((get): PostDetails => {
    const posts = get(agentProfileAtom)?.posts ?? [];
    const post = posts.find(({ id }) => String(id) === String(postId));
    const medium = post?.featuredMedia?.[0];
    const isImage =
      getMimeType(medium?.mimeType) === MimeType.Image || post?.featuredMedia?.length === 0;
    return {
      title: applyMaskingToString(post?.title),
      description: applyMaskingToString(post?.description),
      mediaUrl: medium?.mediaUrl,
      mediaType: isImage ? MediaTypes.Image : MediaTypes.Pdf,
      externalLink: post?.link,
    };
  });

/** One post of the loaded profile, as its screen shows it. */
export function postDetailsAtom(postId?: Id): Atom<PostDetails> {
  if (!postId) return atom({ title: '', mediaType: MediaTypes.Image });
  const details = kept.get(postId) ?? detailsAtomOf(postId);
  kept.set(postId, details);
  return details;
}
