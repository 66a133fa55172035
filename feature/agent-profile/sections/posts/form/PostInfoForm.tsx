import type { PickedFile } from '@feature/agent-profile/media/buildPostUploadParams';
import {
  documentModerationResultAtom,
  mediaModerationResultAtom,
  setMediaModerationErrorAction,
  uploadDocumentModerationAction,
  uploadMediaModerationAction,
} from '@feature/agent-profile/media/moderation/moderationAtoms';
import {
  deriveModerationStatus,
  moderationFailure,
} from '@feature/agent-profile/media/moderation/moderationStatus';
import { ThumbnailSection } from '@feature/agent-profile/media/moderation/ThumbnailSection';
import { acceptedImageTypes } from '@feature/agent-profile/media/moderation/useMediaModeration';
import { type PostType, PostTypes } from '@feature/agent-profile/media/PostTypes';
import { Button } from '@tessel/button';
import { TesselImage } from '@tessel/image';
import { useTessel } from '@tessel/theme';
import { useAtom, useAtomValue, useSetAtom, type WritableAtom } from 'jotai';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CountedTextField } from '../../../kit/CountedTextField';
import { EditButton } from '../../../kit/edit-screen/EditButton';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { DefaultPost } from '../list/DefaultPost';
import { PagedPdf } from '../post/PagedPdf';
import { usePostFile } from '../usePostFile';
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
  onFileChange: (file: PickedFile) => void;
}

const Picture = ({ uri }: { uri: string }) => (
  <View style={[styles.picture, { borderColor: useTessel().color('fill/inactive/primary') }]}>
    <TesselImage src={uri} aspectRatio="4:3" objectFit="contain" />
  </View>
);

interface CheckedMediumProps extends ReturnType<typeof useCheck> {
  showOverlays?: boolean;
  changeLabel: string;
  onChange: () => void;
  children: ReactNode;
}

/** A medium and how its check goes. One that did not pass can be checked again, or changed. */
function CheckedMedium({
  moderation,
  checkAgain,
  showOverlays = true,
  changeLabel,
  onChange,
  children,
}: CheckedMediumProps) {
  const translate = useAgentsTranslation();
  return (
    <View style={{ gap: useTessel().spacing('x3') }}>
      <ThumbnailSection moderation={moderation} showOverlays={showOverlays}>
        {children}
        <EditButton
          accessibilityLabel={changeLabel}
          testID="change-post-medium"
          style={styles.edit}
          onPress={onChange}
        />
      </ThumbnailSection>
      {checkAgain && (
        <Button type="secondary" small onPress={checkAgain}>
          <Button.Text>{translate('retry')}</Button.Text>
        </Button>
      )}
    </View>
  );
}

const renderPdfMedia = (uri: string, checked: Omit<CheckedMediumProps, 'children'>) => (
  <CheckedMedium {...checked}>
    <PagedPdf key={uri} uri={uri} />
  </CheckedMedium>
);

function Medium({ postType, file, onFileChange }: Props) {
  const translate = useAgentsTranslation();
  const preview = useAtomValue(previewDataAtom);
  const replace = useReplaceLinkImage();
  const isLink = postType === PostTypes.Link;
  const { pickPhoto, pickDocument } = usePostFile((_, chosen) =>
    isLink ? replace(chosen) : onFileChange(chosen),
  );
  const image = {
    ...useCheck(uploadMediaModerationAction, mediaModerationResultAtom),
    changeLabel: translate('post_change_picture'),
    onChange: pickPhoto,
  };
  const document = {
    ...useCheck(uploadDocumentModerationAction, documentModerationResultAtom),
    changeLabel: translate('post_change_document'),
    onChange: pickDocument,
  };

  if (isLink) {
    if (!preview) return <DefaultPost />;
    const { imageUri, isLocalImage = false } = preview;
    return (
      // A picture of the page itself is not checked; only why another one was refused shows over it.
      <CheckedMedium
        {...image}
        showOverlays={isLocalImage || image.moderation.errorLabel !== undefined}
      >
        {imageUri ? <Picture uri={imageUri} /> : <DefaultPost />}
      </CheckedMedium>
    );
  }
  if (!file) return null;
  if (postType === PostTypes.Document) return renderPdfMedia(file.uri, document);
  return (
    <CheckedMedium {...image}>
      <Picture uri={file.uri} />
    </CheckedMedium>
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

type CheckAtom<File> = WritableAtom<File | null, [File | null], unknown>;

/** How the check of a medium goes. One that has failed can be made again, if the file was sent. */
function useCheck<File extends object>(
  checkAtom: CheckAtom<File>,
  resultAtom: typeof mediaModerationResultAtom,
) {
  const [file, check] = useAtom(checkAtom);
  const moderation = deriveModerationStatus(useAtomValue(resultAtom));
  const isSent = file !== null && !('error' in file);
  return {
    moderation,
    checkAgain: moderation.errorLabel && isSent ? () => check(file) : undefined,
  };
}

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
