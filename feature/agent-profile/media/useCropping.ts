import { useToast } from '@feature/agent-profile/kit/toast/useToast';
import { downloadImage, isRemoteUrl } from '@feature/agent-profile/media/fileInfo';
import { Screen } from '@feature/agent-profile/Screen';
import { useAgentsTranslation } from '@feature/agent-profile/useAgentsTranslation';
import { useProfileNavigation } from '@feature/agent-profile/useProfileNavigation';
import { useSetAtom } from 'jotai';
import { useState } from 'react';
import { cropCompleteCallbackAtom } from './crop/cropCompleteCallbackAtom';

interface Options {
  aspectRatio?: [number, number];
  showDiscardConfirmation?: boolean;
}

/** Lets the agent cut a photo, and comes back with what is left of it. */
export function useCropping(options?: Options) {
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const { showError } = useToast();
  const setCropComplete = useSetAtom(cropCompleteCallbackAtom);
  const [isDownloading, setDownloading] = useState(false);

  const crop = async (url: string, onCropped: (uri: string) => void) => {
    setDownloading(true);
    try {
      const imageUri = isRemoteUrl(url) ? await downloadImage(url) : url;
      // The agent may have gone back meanwhile.
      if (!navigation.isFocused()) return;
      setCropComplete(({ uri }) => {
        onCropped(uri);
        navigation.pop();
      });
      navigation.navigate(Screen.CropImage, { imageUri, ...options });
    } catch {
      showError({ title: translate('something_went_wrong') });
    } finally {
      setDownloading(false);
    }
  };
  return { crop, isDownloading };
}
