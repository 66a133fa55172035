import { Parser } from 'htmlparser2';

export interface LinkPreview {
  title?: string;
  description?: string;
  /** Addresses; the one that the page itself prefers comes first. */
  images: string[];
}

function absolute(address: string | undefined, page: string) {
  try {
    const { protocol, href } = new URL(address ?? '', page);
    return address && /^https?:$/.test(protocol) ? [href] : [];
  } catch {
    return [];
  }
}

/** What a page says for previews, or else what it shows. */
export function readLinkPreview(html: string, address: string): LinkPreview {
  const metas = new Map<string, string>();
  const pictures: (string | undefined)[] = [];
  let title: string | undefined;
  let isInTitle = false;

  const parser = new Parser({
    onopentag(name, { property, name: key = property, content, src }) {
      if (name === 'meta' && key && content && !metas.has(key)) metas.set(key, content.trim());
      if (name === 'img') pictures.push(src);
      // Drawings on the page have titles, too.
      isInTitle = name === 'title' && title === undefined;
    },
    ontext(text) {
      if (isInTitle) title = (title ?? '') + text;
    },
    onclosetag() {
      isInTitle = false;
    },
  });
  parser.end(html);

  return {
    title: metas.get('og:title') ?? title?.trim(),
    description: metas.get('og:description') ?? metas.get('description'),
    images: [metas.get('og:image'), ...pictures].flatMap((image) => absolute(image, address)),
  };
}
