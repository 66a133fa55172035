import { fetchLinkPreview } from '@platform/link-preview';
import { useState } from 'react';
import type { LinkPreviewData } from './formAtoms';

interface Options {
  onPreviewGenerated: (preview: LinkPreviewData) => void;
  onPreviewGenerationFailed?: () => void;
}

/** Takes the texts and the picture of a post from the page that it links to. */
export function usePreviewGeneration({ onPreviewGenerated, onPreviewGenerationFailed }: Options) {
  const [link, setLink] = useState('');
  const [isGeneratingPreview, setGenerating] = useState(false);

  const generatePreview = async () => {
    const address = link.trim();
    if (address === '') return;
    setGenerating(true);
    try {
      const { title = '', description = '', images } = await fetchLinkPreview(address);
      onPreviewGenerated({
        title,
        description,
        imageUri: images[0] ?? '',
        link: address,
        isLocalImage: false,
      });
    } catch {
      onPreviewGenerationFailed?.();
    } finally {
      setGenerating(false);
    }
  };

  return { link, setLink, isGeneratingPreview, generatePreview };
}
