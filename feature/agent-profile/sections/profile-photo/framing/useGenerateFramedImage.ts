/*
 * Binds a photo and a frame to the generator, with the teal of the current theme.
 */
import { useTessel } from '@tessel/theme';
import type { FrameType } from '../FrameType';
import { FALLBACK_TEAL, generateFramedImageFile } from './generateFramedImageFile';

/**
 * An empty colour falls back as well, hence || and not ??.
 */
export const useTeal = () => useTessel().color('border/brand/teal') || FALLBACK_TEAL;

export function useGenerateFramedImage(imageUri: string | undefined, frameType: FrameType) {
  const teal = useTeal();
  return { generate: () => generateFramedImageFile(imageUri, frameType, teal), isReady: true };
}
