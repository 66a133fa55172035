/**
 * The unit features that a listing may have, by build and category such as "my_R", or "sg_ROOM" for a
 * single room. The operator's lists go here. Without an entry a listing may have any feature that the
 * service offers.
 */
export const ALLOWED_FEATURES_MAP: Partial<Record<string, string[]>> = {};
