/** Why the moderation suspends a photo, by the id of the reason. */
const reasons = {
  1: 'low_quality',
  2: 'watermark',
  3: 'contact_details',
  4: 'not_the_property',
  5: 'inappropriate',
  6: 'duplicate',
};

const explanations = (stage: 'moderated' | 'not_moderated'): Readonly<Record<string, string>> =>
  Object.fromEntries(
    Object.entries(reasons).map(([id, reason]) => [id, `suspended_photo.${stage}.${reason}`]),
  );

/** The texts that explain a suspension which somebody has reviewed. */
export const PHOTO_MODERATED_DESCRIPTION_MAP = explanations('moderated');

/** The texts that explain a suspension which only the machine has seen. */
export const PHOTO_NOT_MODERATED_DESCRIPTION_MAP = explanations('not_moderated');
