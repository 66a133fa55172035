import type { PickedFile } from '@feature/agent-profile/media/buildPostUploadParams';
import {
  documentModerationResultAtom,
  mediaModerationResultAtom,
  setMediaModerationErrorAction,
  uploadMediaModerationAction,
} from '@feature/agent-profile/media/moderation/moderationAtoms';
import {
  deriveModerationStatus,
  type ModerationStatus,
  moderationFailure,
} from '@feature/agent-profile/media/moderation/moderationStatus';
import { ThumbnailSection } from '@feature/agent-profile/media/moderation/ThumbnailSection';
import { acceptedImageTypes } from '@feature/agent-profile/media/moderation/useMediaModeration';
import { type PostType, PostTypes } from '@feature/agent-profile/media/PostTypes';
import { photos } from '@platform/photos';
import { TesselImage } from '@tessel/image';
import { useTessel } from '@tessel/theme';
import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { CountedTextField } from '../../../kit/CountedTextField';
import { EditButton } from '../../../kit/edit-screen/EditButton';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { DefaultPost } from '../list/DefaultPost';
import { PagedPdf } from '../post/PagedPdf';
import {
  DESCRIPTION_MAX_LENGTH,
  postDescriptionAtom,
  postTitleAtom,
  previewDataAtom,
  TITLE_MAX_LENGTH,
} from './formAtoms';

interface Props {
  postType: PostType;
  /** The photo or the document. */
  file?: PickedFile;
}

const Picture = ({ uri }: { uri: string }) => (
  <View style={[styles.picture, { borderColor: useTessel().color('fill/inactive/primary') }]}>
    <TesselImage src={uri} aspectRatio="4:3" objectFit="contain" />
  </View>
);

function LinkPicture() {
  const translate = useAgentsTranslation();
  const preview = useAtomValue(previewDataAtom);
  const moderation = deriveModerationStatus(useAtomValue(mediaModerationResultAtom));
  const replace = useReplaceLinkImage();
  if (!preview) return <DefaultPost />;

  const pick = async () => {
    const [photo] = await photos.pick().catch(() => []);
    if (photo) replace(photo);
  };
  return (
    // A picture of the page itself is not checked; only why another one was refused shows over it.
    <ThumbnailSection
      moderation={moderation}
      showOverlays={preview.isLocalImage === true || moderation.errorLabel !== undefined}
    >
      {preview.imageUri ? <Picture uri={preview.imageUri} /> : <DefaultPost />}
      <EditButton
        accessibilityLabel={translate('post_change_picture')}
        testID="change-link-picture"
        style={styles.edit}
        onPress={pick}
      />
    </ThumbnailSection>
  );
}

const renderPdfMedia = (uri: string, moderation: ModerationStatus) => (
  <ThumbnailSection moderation={moderation} showOverlays>
    <PagedPdf uri={uri} />
  </ThumbnailSection>
);

function Medium({ postType, file }: Props) {
  const image = deriveModerationStatus(useAtomValue(mediaModerationResultAtom));
  const document = deriveModerationStatus(useAtomValue(documentModerationResultAtom));
  if (postType === PostTypes.Link) return <LinkPicture />;
  if (!file) return null;
  if (postType === PostTypes.Document) return renderPdfMedia(file.uri, document);
  return (
    <ThumbnailSection moderation={image} showOverlays>
      <Picture uri={file.uri} />
    </ThumbnailSection>
  );
}

/** What a post shows: its medium and its texts. */
export function PostInfoForm(props: Props) {
  const translate = useAgentsTranslation();
  return (
    <View style={{ gap: useTessel().spacing('x5') }}>
      <Medium {...props} />
      <CountedTextField
        textAtom={postTitleAtom}
        title={translate('post_title')}
        placeholder={translate('post_title_placeholder')}
        maxLength={TITLE_MAX_LENGTH}
        testID="post-title-input"
      />
      <CountedTextField
        textAtom={postDescriptionAtom}
        title={translate('post_description')}
        placeholder={translate('post_description_placeholder')}
        maxLength={DESCRIPTION_MAX_LENGTH}
        testID="post-description-input"
        multiline
        style={styles.description}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { borderWidth: 1 },
  // Above what is said of the picture: another one is the way out.
  edit: { position: 'absolute', top: 10, right: 10, zIndex: 1 },
  description: { minHeight: 80 },
});

/** Gives a link post a picture from the phone, which is then checked. */
function useReplaceLinkImage() {
  const [preview, setPreview] = useAtom(previewDataAtom);
  const check = useSetAtom(uploadMediaModerationAction);
  const refuse = useSetAtom(setMediaModerationErrorAction);

  return ({ uri, fileName, mimeType }: PickedFile) => {
    if (!preview) return;
    const type = mimeType || 'image/jpeg';
    const name = fileName || 'image.jpg';
    if (!acceptedImageTypes.includes(type)) {
      refuse(moderationFailure);
      return;
    }
    check({ uri, name, type });
    setPreview({
      ...preview,
      imageUri: uri,
      isLocalImage: true,
      imageFileName: name,
      imageMimeType: type,
    });
  };
}
