import { TextField } from '@tessel/text-field';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import type { useVideoLink } from './useVideoLink';

type Props = Pick<ReturnType<typeof useVideoLink>, 'link' | 'setLink' | 'hasError'>;

export function VideoLinkForm({ link, setLink, hasError }: Props) {
  const translate = useAgentsTranslation();
  return (
    <TextField error={hasError}>
      <TextField.TitleLayout>
        <TextField.TitleLayout.Title>{translate('video_link_label')}</TextField.TitleLayout.Title>
      </TextField.TitleLayout>
      <TextField.InputLayout>
        <TextField.InputLayout.Input
          value={link}
          onChangeText={setLink}
          placeholder="https://"
          keyboardType="url"
          autoCapitalize="none"
          autoCorrect={false}
          testID="video-link-input"
        />
      </TextField.InputLayout>
      {hasError && (
        <TextField.HelperLayout>
          <TextField.HelperLayout.HelpText>
            {translate('link_error')}
          </TextField.HelperLayout.HelpText>
        </TextField.HelperLayout>
      )}
    </TextField>
  );
}
