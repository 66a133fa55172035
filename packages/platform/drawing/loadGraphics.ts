import type { SkSVG } from '@shopify/react-native-skia';

type Library = typeof import('@shopify/react-native-skia');
export type Drawing = SkSVG;

export interface Graphics extends Library {
  /** Reads an SVG document; nothing when it is none. */
  readSvg(text: string): Promise<Drawing | null>;
}

/** The library that draws pictures out of sight. It is large, and loaded by the first who draws. */
export async function loadGraphics(): Promise<Graphics> {
  const library: Library = require('@shopify/react-native-skia');
  return { ...library, readSvg: async (text) => library.Skia.SVG.MakeFromString(text) };
}
