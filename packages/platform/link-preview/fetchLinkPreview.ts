import { readLinkPreview } from './readLinkPreview';

const patience = 10_000;

/** Asks a web page what it shows of itself where others link to it. Fails for what is no page. */
export async function fetchLinkPreview(address: string) {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), patience);
  try {
    const response = await fetch(address, {
      headers: { Accept: 'text/html' },
      credentials: 'omit',
      signal: controller.signal,
    });
    if (!response.ok) throw new Error(`The page answered ${response.status}`);
    const type = response.headers.get('Content-Type') ?? 'text/html';
    if (!type.includes('html')) throw new Error(`This is no page but ${type}`);
    return readLinkPreview(await response.text(), response.url || address);
  } finally {
    clearTimeout(timer);
  }
}
