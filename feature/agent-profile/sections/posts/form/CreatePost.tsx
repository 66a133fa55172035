import { type RouteProp, useRoute } from '@react-navigation/native';
import { Button } from '@tessel/button';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { View } from 'react-native';
import { Editor } from '../../../kit/edit-screen/Editor';
import { useToast } from '../../../kit/toast/useToast';
import { agentIdAtom } from '../../../state/rootAtoms';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { buildPostUploadParams, type PickedFile } from '../model/buildPostUploadParams';
import { type PostType, PostTypes } from '../model/PostTypes';
import { resetModerationAtom } from '../moderation/moderationAtoms';
import { useMediaModeration } from '../moderation/useMediaModeration';
import {
  clearPreviewAtom,
  DESCRIPTION_MAX_LENGTH,
  postFormAtom,
  previewDataAtom,
  resetPostFormAtom,
  setPreviewDataAtom,
  TITLE_MAX_LENGTH,
} from './formAtoms';
import { LinkInputForm } from './LinkInputForm';
import { PostInfoForm } from './PostInfoForm';
import { useButtonDisabled } from './useButtonDisabled';
import { useCreatePostFlow } from './useCreatePostFlow';
import { usePreviewGeneration } from './usePreviewGeneration';

/** The next post begins empty, however this one ends. */
function useFreshForm() {
  const resetForm = useSetAtom(resetPostFormAtom);
  const resetModeration = useSetAtom(resetModerationAtom);
  const { resetFlow } = useCreatePostFlow();
  useEffect(
    () => () => {
      resetForm();
      resetModeration();
      resetFlow();
    },
    [resetForm, resetModeration, resetFlow],
  );
}

function useLinkPreview() {
  const translate = useAgentsTranslation();
  const { showError } = useToast();
  const show = useSetAtom(setPreviewDataAtom);
  const resetModeration = useSetAtom(resetModerationAtom);
  return usePreviewGeneration({
    onPreviewGenerated({ title, description, ...preview }) {
      resetModeration(); // it was about the picture before
      show({
        ...preview,
        title: title.slice(0, TITLE_MAX_LENGTH),
        description: description.slice(0, DESCRIPTION_MAX_LENGTH),
      });
    },
    onPreviewGenerationFailed: () =>
      showError({ title: translate('preview_error'), message: translate('preview_error_help') }),
  });
}

/** The form of a new post. */
export function CreatePost() {
  const { postType, data: file } =
    useRoute<RouteProp<{ post: { postType: PostType; data?: PickedFile } }>>().params;
  const translate = useAgentsTranslation();
  const { spacing } = useTessel();
  const agentId = useAtomValue(agentIdAtom) ?? '';
  const { title, description } = useAtomValue(postFormAtom);
  const preview = useAtomValue(previewDataAtom);
  const clearPreview = useSetAtom(clearPreviewAtom);
  const { triggerFlow } = useCreatePostFlow();
  const { link, setLink, isGeneratingPreview, generatePreview } = useLinkPreview();
  const { isSaveDisabled, isGeneratePreviewDisabled } = useButtonDisabled({
    postType,
    link,
    isGeneratingPreview,
  });
  useFreshForm();
  useMediaModeration({ postType, ...file, fileName: file?.fileName ?? file?.name });

  const isLink = postType === PostTypes.Link;
  const changeLink = (text: string) => {
    setLink(text);
    // The picture of one page is not to stand for another.
    if (preview && !preview.isLocalImage && preview.link !== text.trim()) clearPreview();
  };
  const save = () =>
    triggerFlow({
      title: title.trim(),
      description: description.trim(),
      ...(isLink && { link: link.trim() }),
      upload: buildPostUploadParams(postType, file, preview, agentId, title.trim()),
    });

  return (
    <Editor title={translate('new_post')} save={save} isSaveDisabled={isSaveDisabled}>
      <View style={{ gap: spacing('x5') }}>
        {isLink && (
          <>
            <LinkInputForm onLinkChange={changeLink} />
            <Button
              type="secondary"
              loading={isGeneratingPreview}
              disabled={isGeneratePreviewDisabled && !isGeneratingPreview}
              onPress={generatePreview}
              testID="generate-preview"
            >
              <Button.Text>{translate('generate_preview')}</Button.Text>
            </Button>
          </>
        )}
        <PostInfoForm postType={postType} file={file} />
      </View>
    </Editor>
  );
}
