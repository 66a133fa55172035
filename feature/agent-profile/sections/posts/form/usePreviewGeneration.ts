import { Newest } from '@core/lifecycle';
import { fetchLinkPreview } from '@platform/link-preview';
import { useEffect, useState } from 'react';
import type { LinkPreviewData } from './formAtoms';

interface Options {
  onPreviewGenerated: (preview: LinkPreviewData) => void;
  onPreviewGenerationFailed?: () => void;
}

/** Takes the texts and the picture of a post from the page that it links to. */
export function usePreviewGeneration({ onPreviewGenerated, onPreviewGenerationFailed }: Options) {
  const [link, setTypedLink] = useState('');
  const [isGeneratingPreview, setGenerating] = useState(false);
  const [requests] = useState(() => new Newest());
  useEffect(() => () => requests.forget(), [requests]);

  /** Nobody waits for the preview of the link before. */
  const setLink = (text: string) => {
    requests.forget();
    setGenerating(false);
    setTypedLink(text);
  };

  const generatePreview = async () => {
    const address = link.trim();
    if (address === '') return;
    const isNewest = requests.begin();
    setGenerating(true);
    try {
      const { title = '', description = '', images } = await fetchLinkPreview(address);
      if (!isNewest()) return;
      onPreviewGenerated({
        title,
        description,
        imageUri: images[0] ?? '',
        link: address,
        isLocalImage: false,
      });
    } catch {
      if (isNewest()) onPreviewGenerationFailed?.();
    } finally {
      if (isNewest()) setGenerating(false);
    }
  };

  return { link, setLink, isGeneratingPreview, generatePreview };
}
