import { MediaClass } from '@vd/base/constants/mediaCodes';

type EventNames = Partial<Record<MediaClass, string>>;

/** Photos that are chosen, not uploaded, send no event. */
const chosen = { [MediaClass.Pphotos]: '', [MediaClass.Aphotos]: '' };

/** The events of media by their outcome and their class. The services know them by exactly these names. */
export const MEDIA_ANALYTICS_ACTIONS = {
  ATTEMPTED: {
    [MediaClass.UploadedPhoto]: 'Photo Upload Attempted',
    [MediaClass.UploadedMovie]: 'Video Upload Attempted',
    [MediaClass.UploadedFloorPlan]: 'Floor Plan Upload Attempted',
    [MediaClass.UploadedTour]: 'Virtual Tour Upload Attempted',
    ...chosen,
  } satisfies EventNames,
  SUCCESS: {
    [MediaClass.UploadedPhoto]: 'Photo Upload Successful',
    [MediaClass.UploadedMovie]: 'Video Upload Successful',
    [MediaClass.UploadedFloorPlan]: 'Floor Plan Upload Successful',
    [MediaClass.UploadedTour]: 'Virtual Tour upload Successful',
    ...chosen,
  } satisfies EventNames,
  PARTIAL: {
    [MediaClass.UploadedPhoto]: 'Photo Upload Partially Successful',
    [MediaClass.UploadedMovie]: 'Video Upload Partially Successful',
    [MediaClass.UploadedFloorPlan]: 'Floor Plan Upload Partially  Successful',
    ...chosen,
  } satisfies EventNames,
  FAILURE: {
    [MediaClass.UploadedPhoto]: 'Photo Upload Failure',
    [MediaClass.UploadedMovie]: 'Video Upload Failure',
    [MediaClass.UploadedFloorPlan]: 'Floor Plan Upload Failure',
    [MediaClass.UploadedTour]: 'Virtual Tour Upload Failure',
    ...chosen,
  } satisfies EventNames,
  MOVE: {
    move: 'Move Media',
    moveSuccess: 'Move Media Success',
    moveFailure: 'Move Media Failure',
  },
} as const;
