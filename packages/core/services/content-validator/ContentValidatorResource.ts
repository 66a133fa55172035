import { type BuildProfileId, buildProfileId, marketOf } from '@core/env';
import { pathOf } from '@core/http';
import { injects } from '@core/injection';
import { ContentValidatorApi } from './ContentValidatorApi';

export class ContentValidatorResource {
  constructor(
    private readonly api: ContentValidatorApi,
    private readonly profile: BuildProfileId,
  ) {}

  /** Whether a text holds a word of the market's list. The text may carry the name of its field. */
  checkRacistWords(content: string | { key: string; value: string }) {
    return this.api
      .post(pathOf`v1/${marketOf(this.profile)}/contents/contains/wordLists/racist`, {
        json: { contents: [content] },
      })
      .json<{ contain: boolean }>();
  }
}
injects(ContentValidatorResource, [ContentValidatorApi, buildProfileId], 'Singleton');
