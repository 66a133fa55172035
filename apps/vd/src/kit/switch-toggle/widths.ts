import { Platform } from '@vd/shell/theme';

export const TRACK_WIDTH = Platform.SizeScale(48);
export const THUMB_WIDTH = Platform.SizeScale(24);
