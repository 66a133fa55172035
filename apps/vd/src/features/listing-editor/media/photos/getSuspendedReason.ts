import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import {
  PHOTO_MODERATED_DESCRIPTION_MAP,
  PHOTO_NOT_MODERATED_DESCRIPTION_MAP,
} from '../../photoModeration';
import type { ModerationResult } from '../uploads/moderationFetch';

/** Why a photo is suspended: for all its reasons together, or at least for the first. */
export function getSuspendedReason({
  formatMessage,
  result: { reasons, moderatedAt },
}: {
  formatMessage: FormatMessage;
  result: Pick<ModerationResult, 'reasons' | 'moderatedAt'>;
}) {
  const all = reasons.map(({ reasonId }) => reasonId).join('-');
  const explanations =
    moderatedAt === null ? PHOTO_NOT_MODERATED_DESCRIPTION_MAP : PHOTO_MODERATED_DESCRIPTION_MAP;
  const id = explanations[all] ?? PHOTO_NOT_MODERATED_DESCRIPTION_MAP[String(reasons[0]?.reasonId)];
  return formatMessage({ id: id ?? 'suspended_photo.default_reason' });
}
