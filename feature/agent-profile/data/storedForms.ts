import { withoutNulls } from '@core/http/withoutNulls';
import type { AgentProfileEntity } from '@core/local-database';
import type { AgentProfileData, Language, PostItem } from '@core/services/marketplace-bff';
import { MediaTypes, type UploadedMedia } from '@core/services/media';
import { normalizeStoredSocialProfile } from './normalizeStoredSocialProfile';

export type CoverMedia = NonNullable<AgentProfileEntity['backgroundMedia']>[number];
export type StoredEvent = NonNullable<AgentProfileEntity['agentEvents']>[number];

/** The profile as one record. What the agent says of themselves counts before the rest. */
export function mapProfile({
  agent,
  agency,
  ratings,
  carouselImage,
  ...profile
}: AgentProfileData) {
  const { id, licenseId, ...agentFields } = agent;
  const fields = { ...profile, ...agentFields };
  const record = {
    ...fields,
    agentId: id,
    agentLicenceId: licenseId,
    jobTitle: agent.jobTitle,
    jobTitleWasUndefined: agent.jobTitle === undefined,
    agencyName: agency?.name,
    agencyLogoUrl: agency?.agencyLogo,
    agencyLicenceId: agency?.licenseId,
    reviewsAndRatings: ratings,
    // Those that go are named to the service by their ids, which it may have sent as texts.
    backgroundMedia: carouselImage?.map((medium) => ({
      ...medium,
      mediaId: medium.mediaId && Number(medium.mediaId),
    })),
    socialProfile: normalizeStoredSocialProfile(fields.socialProfile),
  };
  // A field of the record may be null, as one that was emptied. What lies within has a value or lacks it.
  return { ...record, ...withoutNulls(record) };
}

/** The answer to a new event is the event itself, or a record that holds it. */
export const eventOf = (answer: StoredEvent | { data: StoredEvent }) =>
  'data' in answer ? answer.data : answer;

export const mapLangResToAgentLang = ({ id, name }: Language) => ({
  languageId: id,
  language: name,
});

export const mapPostItemToPost = ({ agentId: _, ...post }: PostItem) => post;

/** The cover medium that an upload has made. */
export function mapUploadToCoverMedia(
  { media, mimeType = '', cdn = {} }: UploadedMedia,
  mediaType: unknown,
): CoverMedia {
  const isVideo = mediaType === MediaTypes.Movie;
  return {
    id: media,
    mediaId: media,
    sortOrder: media,
    isPrimary: 0,
    agentId: 0,
    mediaClass: '',
    mediaType: isVideo ? 'VIDEO' : MediaTypes.Image,
    mimeType,
    mediaUrl: (isVideo ? cdn.converted : cdn.modified) || cdn.original || '',
    thumbnail: cdn.thumbnail ?? '',
    originalFileUrl: cdn.original ?? '',
  };
}
