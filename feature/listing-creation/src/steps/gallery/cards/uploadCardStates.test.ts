import { Config } from '@core/env';
import { getCanNudgeForAiVideo } from '../ai-video/aiVideoRules';
import {
  getFloorplansUploadCardState,
  getImagesUploadCardState,
  getVideosUploadCardState,
  getVirtualToursUploadCardState,
  type UploadCardState,
} from './uploadCardStates';

/** A text as its key and its number. */
const t = (key: string, values: object = {}) =>
  [key.replace(/^upload_\w+?_card_sub_heading_/, ''), ...Object.values(values)].join(' ');

const videos = (...files: string[]) => files.map((file, index) => ({ id: index, file }));
const photos = (count: number) =>
  Array.from({ length: count }, (_, id) => ({ id, statusCode: 'ACT' }));
const ownVideo = 'https://media.example/1.mp4';
const aiVideo = `${Config.ORIGINS['ai-video']}/files/1.mp4`;

test.each<[UploadCardState, status: string, subHeading: string | string[]]>([
  [getImagesUploadCardState(0, 0, 5, t), 'IDLE', 'required 5'],
  [getImagesUploadCardState(3, 3, 5, t), 'ERROR', 'suspended_plural 3'],
  [getImagesUploadCardState(4, 1, 5, t), 'ERROR', ['added_plural 3', 'suspended_singular 1']],
  [getImagesUploadCardState(1, 0, 5, t), 'SUCCESS', 'added_singular 1'],

  [getFloorplansUploadCardState(2, 1, 4, 0, t), 'SUCCESS', 'added_plural 3'],
  [getFloorplansUploadCardState(2, 1, 4, 1, t), 'ERROR', 'suspended_singular 1'],
  [getFloorplansUploadCardState(0, 0, 4, 0, t), 'IDLE', 'available_in_library_plural 4'],
  [getFloorplansUploadCardState(0, 0, 0, 0, t), 'IDLE', 'unavailable_in_library'],

  [
    getVideosUploadCardState(videos(ownVideo), [], true, false, t),
    ...(['SUCCESS', 'added_singular 1 generating_ai_video_hasVideos'] as const),
  ],
  [getVideosUploadCardState(videos(aiVideo), [], true, false, t), 'SUCCESS', 'added_singular 1'],
  [getVideosUploadCardState([], [], true, true, t), 'IDLE', 'generating_ai_video_hasNoVideos'],
  [getVideosUploadCardState([], photos(5), false, true, t), 'IDLE', 'can_generate_ai_video'],
  [
    getVideosUploadCardState([], photos(4), false, true, t),
    ...(['IDLE', 'has_minimum_characters_for_ai_video'] as const),
  ],
  [getVideosUploadCardState([], photos(5), false, false, t), 'IDLE', 'initial'],

  [getVirtualToursUploadCardState(2, t), 'SUCCESS', 'added_plural 2'],
  [getVirtualToursUploadCardState(0, t), 'IDLE', 'initial'],
])('%j', (card, status, subHeading) => {
  const shown =
    typeof card.subHeading === 'string' ? card.subHeading : card.subHeading.map(({ text }) => text);
  expect([card.status, shown]).toEqual([status, subHeading]);
});

test.each([
  [{}, {}, true],
  [{ accountType: 'CORPORATE' }, {}, false],
  [{}, { statusCode: 'ACT' }, false],
  [{}, { propertySubType: 'LAND' }, false],
  [{}, { primaryDescriptionText: 'a'.repeat(599) }, false],
])('an agent %j is offered a video of the listing %j: %s', (user, listing, isOffered) => {
  const flat = { propertySubType: 'CONDO', primaryDescriptionText: 'a'.repeat(600) };
  expect(getCanNudgeForAiVideo(user, { ...flat, ...listing })).toBe(isOffered);
});
