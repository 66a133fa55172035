import { pathOf } from '@core/http';
import { injects } from '@core/injection';
import { MarketplaceBffApi } from './MarketplaceBffApi';

export interface PostItem {
  id: number;
  agentId: number;
  title: string;
  description?: string;
  link?: string;
  featuredMedia: { mediaUrl: string; mimeType?: string }[];
}

interface PostReply {
  isSuccess: boolean;
  data: PostItem;
}

/** What the agent posts on the public profile. */
export class AgentPostsApi {
  constructor(private readonly api: MarketplaceBffApi) {}

  createPost(post: object) {
    return this.api.post('bff/agent/agent-profile/posts', { json: post }).json<PostReply>();
  }

  updatePost(post: object, postId: string | number) {
    return this.api
      .patch(pathOf`bff/agent/agent-profile/posts/${postId}`, { json: post })
      .json<PostReply>();
  }

  deletePost(postId: string | number) {
    return this.api.delete(pathOf`bff/agent/agent-profile/posts/${postId}/delete`).json();
  }
}
injects(AgentPostsApi, [MarketplaceBffApi], 'Singleton');
