import { useEffect, useState } from 'react';
import type { Logo } from '../shaping/InventoryRow';

async function loadPicture({ src, color }: Logo, signal: AbortSignal) {
  const reply = await fetch(src, { signal });
  if (!reply.ok) {
    throw new Error(`Failed to fetch logo SVG: ${reply.status} ${reply.statusText}`);
  }
  return (await reply.text()).replace(/(\sfill=")#[\da-f]{6}"/gi, `$1${color}"`);
}

/** The drawing of a logo in the given colour; nothing until it is here, or when it cannot be had. */
export function useLogoPicture(logo?: Logo) {
  const { src, color } = logo ?? {};
  const [picture, setPicture] = useState<string>();

  useEffect(() => {
    if (!src || !color) return;
    const request = new AbortController();
    loadPicture({ src, color }, request.signal)
      .catch(() => undefined)
      .then((loaded) => {
        if (!request.signal.aborted) setPicture(loaded);
      });
    return () => request.abort();
  }, [src, color]);

  return src ? picture : undefined;
}
