import type { AgentProfileEntity } from '@core/local-database';

type SocialProfile = NonNullable<AgentProfileEntity['socialProfile']>;

/** The agent's links elsewhere, with an empty text for each that is missing. */
export function normalizeStoredSocialProfile(
  given?: Partial<SocialProfile> | null,
): SocialProfile | undefined {
  if (!given) return undefined;
  return {
    id: given.id ?? 0,
    website: given.website ?? '',
    facebookLink: given.facebookLink ?? '',
    instagramLink: given.instagramLink ?? '',
    tiktokLink: given.tiktokLink ?? '',
    twitterLink: given.twitterLink ?? '',
    youtubeLink: given.youtubeLink ?? '',
    linkedinLink: given.linkedinLink ?? '',
    personalVideoLink: given.personalVideoLink ?? '',
  };
}
