import { Button } from '@tessel/button';
import { VideoCamera2Outline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { View } from 'react-native';
import { EditScreenWrapper } from '../../../kit/edit-screen/EditScreenWrapper';
import { useToast } from '../../../kit/toast/useToast';
import { Screen } from '../../../Screen';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { useProfileNavigation } from '../../../useProfileNavigation';
import { PreviewMode } from '../editing/PreviewMode';
import { pickVideo } from './pickVideo';
import { useVideoLink } from './useVideoLink';
import { VideoLinkForm } from './VideoLinkForm';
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
          disabled: !isReady,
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
