import { DownloadFailure } from './DownloadFailure';
import { named } from './named.web';

const addresses = new Set<string>();

/** A page has no folder: a file lives in its memory. */
function keep(name: string, content: Blob) {
  const address = URL.createObjectURL(content);
  addresses.add(address);
  return named(address, name);
}

function forget(address: string) {
  URL.revokeObjectURL(address);
  addresses.delete(address);
}

const read = async (address: string) => (await fetch(address)).blob();

export const files: typeof import('./files').files = {
  writeBase64: async (name, data) =>
    keep(name, new Blob([Uint8Array.from(atob(data), (character) => character.charCodeAt(0))])),

  async download(address, name, { headers } = {}) {
    const response = await fetch(address, { headers });
    if (response.status !== 200) throw new DownloadFailure(response.status);
    return keep(name, await response.blob());
  },

  read: async (address) => new Uint8Array(await (await read(address)).arrayBuffer()),
  size: async (address) => (await read(address).catch(() => undefined))?.size,
  copy: async (address, name) => keep(name, await read(address)),
  delete: async (address) => forget(address.replace(/#.*/, '')),
  clear: async () => addresses.forEach(forget),
};
