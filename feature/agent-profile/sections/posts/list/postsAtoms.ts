import { getMimeType, MimeType } from '@feature/agent-profile/media/getMimeType';
import { atom } from 'jotai';
import { applyMaskingToString } from '../../../applyMaskingToString';
import { agentProfileAtom } from '../../../state/profileAtoms';

/** The agent's posts, as their cards show them. */
export const postsAtom = atom((get) =>
  (get(agentProfileAtom)?.posts ?? []).map(({ id, title, description, link, featuredMedia }) => {
    const { mediaUrl, mimeType } = featuredMedia?.[0] ?? {};
    return {
      id: String(id),
      title: applyMaskingToString(title),
      description: applyMaskingToString(description),
      image: mediaUrl,
      link,
      ...(getMimeType(mimeType) === MimeType.Embed && { embedUrl: mediaUrl }),
    };
  }),
);

export type PostListItem = ReturnType<typeof postsAtom.read>[number];

/** Whether the agent's package holds no posts. */
export const isPostsLockedAtom = atom((get) => get(agentProfileAtom)?.posts === undefined);
