import { DISPLAY_ANIMATION_ON_GEN_AI_VIDEO_BTN } from '@vd/base/constants/storageKeys';
import { Storage } from '@vd/domain/storage/Storage';

/** Whether the agent has looked at the AI video feature, in the version that the value names. */
export const isAIGenVideoFeatureExplored = async (value: string | number) =>
  (await Storage.getItem(DISPLAY_ANIMATION_ON_GEN_AI_VIDEO_BTN)) === value;

export const setAIGenVideoFeatureExplored = (value: string | number) =>
  Storage.setItem(DISPLAY_ANIMATION_ON_GEN_AI_VIDEO_BTN, value);
