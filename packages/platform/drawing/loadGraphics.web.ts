import wasm from 'canvaskit-wasm/bin/full/canvaskit.wasm';

const isSvg = (text: string) =>
  new DOMParser().parseFromString(text, 'image/svg+xml').documentElement.nodeName === 'svg';

/** The library looks for its WebAssembly part as soon as it is evaluated. */
export const loadGraphics: typeof import('./loadGraphics').loadGraphics = async () => {
  const { LoadSkiaWeb } = await import('@shopify/react-native-skia/lib/module/web');
  await LoadSkiaWeb({ locateFile: () => wasm });
  const library = await import('@shopify/react-native-skia');
  return {
    ...library,
    async readSvg(text) {
      if (!isSvg(text)) return null;
      const svg = library.Skia.SVG.MakeFromString(text);
      // The browser draws it as a picture, which it must have read before.
      await (svg as unknown as { ref: HTMLImageElement } | null)?.ref.decode();
      return svg;
    },
  };
};
