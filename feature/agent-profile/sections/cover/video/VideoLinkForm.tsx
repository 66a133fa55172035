import { CheckedTextField } from '../../../kit/CheckedTextField';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import type { useVideoLink } from './useVideoLink';

type Props = Pick<ReturnType<typeof useVideoLink>, 'link' | 'setLink' | 'hasError'>;

export function VideoLinkForm({ link, setLink, hasError }: Props) {
  const translate = useAgentsTranslation();
  return (
    <CheckedTextField
      isLink
      title={translate('video_link_label')}
      error={hasError && translate('link_error')}
      value={link}
      onChangeText={setLink}
      placeholder="https://"
      testID="video-link-input"
    />
  );
}
