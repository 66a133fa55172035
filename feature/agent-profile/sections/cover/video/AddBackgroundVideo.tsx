import {
  bgMediaConfig,
  isMimeAllowed,
  isWithinMaxFileSize,
} from '@feature/agent-profile/media/limits';
import { sizeOf } from '@feature/agent-profile/media/pickedPhotos';
import { type PickedMedium, photos } from '@platform/photos';
import { Button } from '@tessel/button';
import { VideoCamera2Outline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { View } from 'react-native';
import { CheckedTextField } from '../../../kit/CheckedTextField';
import { EditScreenWrapper } from '../../../kit/edit-screen/EditScreenWrapper';
import { useToast } from '../../../kit/toast/useToast';
import { Screen } from '../../../Screen';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { useProfileNavigation } from '../../../useProfileNavigation';
import { PreviewMode } from '../editing/PreviewMode';
import { useVideoLink } from './useVideoLink';
import type { NewVideo } from './VideoPreviewScreen';

/** Asks for a video: by its link, or out of the phone. */
export function AddBackgroundVideo() {
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const { spacing } = useTessel();
  const { showError } = useToast();
  const { link, isReady, isChecking, ...form } = useVideoLink();

  const preview = (video: NewVideo) =>
    navigation.navigate(Screen.VideoPreview, { mode: PreviewMode.New, video });

  const choose = async () => {
    const { video, error } = await pickVideo();
    if (error) showError({ title: translate(error) });
    else if (video) preview({ uri: video.uri, isLink: false });
  };

  return (
    <EditScreenWrapper
      header={{ title: translate('add_video') }}
      footer={[
        {
          title: translate('next'),
          onPress: () => preview({ uri: link.trim(), isLink: true }),
          disabled: !isReady && !isChecking,
          loading: isChecking,
        },
      ]}
    >
      <View style={{ gap: spacing('x4') }}>
        <VideoLinkForm link={link} {...form} />
        <Text typography="caption/s" color="text/active/secondary">
          {translate('video_link_help')}
        </Text>
        <Button type="secondary" onPress={choose}>
          <Button.Icon>
            <VideoCamera2Outline />
          </Button.Icon>
          <Button.Text>{translate('choose_video')}</Button.Text>
        </Button>
      </View>
    </EditScreenWrapper>
  );
}

type VideoError =
  'upload_video_file_type_error' | 'upload_video_file_size_error' | 'failed_to_save';

/** A video of the phone, or the key of the text that says why it cannot be used. */
async function pickVideo(): Promise<{ video?: PickedMedium; error?: VideoError }> {
  const { acceptedMimePrefixes, maxFileSizeBytes } = bgMediaConfig.video;
  try {
    const [video] = await photos.pick({ kinds: ['videos'] });
    if (!video) return {};
    if (!isMimeAllowed(video.mimeType, acceptedMimePrefixes)) {
      return { error: 'upload_video_file_type_error' };
    }
    const isFitting = isWithinMaxFileSize(await sizeOf(video), maxFileSizeBytes);
    return isFitting ? { video } : { error: 'upload_video_file_size_error' };
  } catch {
    return { error: 'failed_to_save' };
  }
}

type VideoLinkFormProps = Pick<ReturnType<typeof useVideoLink>, 'link' | 'setLink' | 'hasError'>;

function VideoLinkForm({ link, setLink, hasError }: VideoLinkFormProps) {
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
