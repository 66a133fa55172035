import { MediaTypes } from '@core/services/media';
import { linkUpload, videoUpload } from '@feature/agent-profile/media/uploadParams';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { DeleteRemoveGarbageWasteTrashCanOutline, VideoCamera2Outline } from '@tessel/icons';
import { useAtomValue } from 'jotai';
import { StyleSheet } from 'react-native';
import { ActionRow } from '../../../kit/ActionRow';
import { useSaving } from '../../../kit/useSaving';
import { regionBaseUrl } from '../../../regionBaseUrl';
import { Screen } from '../../../Screen';
import { carouselMediaAtom } from '../../../state/profileAtoms';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { useProfileNavigation } from '../../../useProfileNavigation';
import { MediaPreviewWrapper } from '../editing/MediaPreviewWrapper';
import type { PreviewMode } from '../editing/PreviewMode';
import { useDeleteMedia } from '../editing/useDeleteMedia';
import { useReplaceCover } from '../editing/useReplaceCover';
import { VideoCover } from '../viewer/VideoCover';

export interface NewVideo {
  /** The address of the file on the phone, or the link. */
  uri: string;
  isLink: boolean;
}

/** A video for the cover before it is saved, or the stored one. */
export function VideoPreviewScreen() {
  const { params } = useRoute<RouteProp<{ preview?: { mode: PreviewMode; video?: NewVideo } }>>();
  const video = params?.video;
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const stored = useAtomValue(carouselMediaAtom)?.[0];
  const send = useSaving('cover');
  const replaceCover = useReplaceCover(send);
  const remove = useDeleteMedia(translate('delete_cover_video_question'), send);

  const shown = video
    ? { mediaUrl: video.uri, mediaType: video.isLink ? MediaTypes.Vtour : MediaTypes.Movie }
    : stored;
  const save = () => {
    if (!video) return;
    const upload = video.isLink ? linkUpload : videoUpload;
    replaceCover((agentId) => upload(agentId, video.uri));
  };

  return (
    <MediaPreviewWrapper
      title={translate('cover_video')}
      onSave={save}
      isSaveDisabled={!video}
      contentStyle={styles.content}
    >
      {shown && <VideoCover media={shown} referer={regionBaseUrl} style={styles.video} />}
      {!video && (
        <ActionRow
          actions={[
            {
              icon: VideoCamera2Outline,
              label: translate('new_video'),
              onPress: () => navigation.navigate(Screen.AddBackgroundVideo),
            },
            {
              icon: DeleteRemoveGarbageWasteTrashCanOutline,
              label: translate('delete'),
              onPress: () => remove([stored?.mediaId]),
              // The link of an older profile is no medium of its own.
              disabled: !stored?.mediaId,
            },
          ]}
        />
      )}
    </MediaPreviewWrapper>
  );
}

const styles = StyleSheet.create({
  content: { justifyContent: 'center', gap: 24 },
  video: { width: '100%', height: 260 },
});
