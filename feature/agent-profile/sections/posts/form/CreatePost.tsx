import { Newest } from '@core/lifecycle';
import {
  buildPostUploadParams,
  type LinkPreviewData,
  type PickedFile,
} from '@feature/agent-profile/media/buildPostUploadParams';
import {
  documentModerationResultAtom,
  mediaModerationResultAtom,
  resetModerationAtom,
} from '@feature/agent-profile/media/moderation/moderationAtoms';
import { isModerationBlocked } from '@feature/agent-profile/media/moderation/moderationStatus';
import { useMediaModeration } from '@feature/agent-profile/media/moderation/useMediaModeration';
import { type PostType, PostTypes } from '@feature/agent-profile/media/PostTypes';
import { fetchLinkPreview } from '@platform/link-preview';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { Button } from '@tessel/button';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { CheckedTextField } from '../../../kit/CheckedTextField';
import { Editor } from '../../../kit/edit-screen/Editor';
import { useToast } from '../../../kit/toast/useToast';
import { isValidHttpUrl } from '../../../links';
import { agentIdAtom } from '../../../state/rootAtoms';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { useProfileNavigation } from '../../../useProfileNavigation';
import {
  createPostFlowAction,
  createPostFlowResultAtom,
  resetCreatePostFlowAtom,
} from './createPostFlowAtoms';
import {
  clearPreviewAtom,
  DESCRIPTION_MAX_LENGTH,
  postFormAtom,
  postTitleAtom,
  previewDataAtom,
  resetPostFormAtom,
  setPreviewDataAtom,
  TITLE_MAX_LENGTH,
} from './formAtoms';
import { PostInfoForm } from './PostInfoForm';

/** The next post begins empty, however this one ends. */
function useFreshForm() {
  const resetForm = useSetAtom(resetPostFormAtom);
  const resetModeration = useSetAtom(resetModerationAtom);
  // A post that is on its way goes on: it is the agent who has left.
  useEffect(
    () => () => {
      resetForm();
      resetModeration();
    },
    [resetForm, resetModeration],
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
  const navigation = useProfileNavigation();
  const { spacing } = useTessel();
  const agentId = useAtomValue(agentIdAtom) ?? '';
  const { title, description } = useAtomValue(postFormAtom);
  const preview = useAtomValue(previewDataAtom);
  const clearPreview = useSetAtom(clearPreviewAtom);
  const { triggerFlow, resetFlow } = useCreatePostFlow();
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
  const save = async () => {
    const outcome = await triggerFlow({
      title: title.trim(),
      description: description.trim(),
      ...(isLink && { link: link.trim() }),
      upload: buildPostUploadParams(postType, file, preview, agentId, title.trim()),
    });
    resetFlow();
    return outcome;
  };

  return (
    <Editor
      title={translate('new_post')}
      save={save}
      kind="posts"
      draft={{ title, description, link }}
      isSaveDisabled={isSaveDisabled}
    >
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
        <PostInfoForm
          postType={postType}
          file={file}
          onFileChange={(data) => navigation.setParams({ data })}
        />
      </View>
    </Editor>
  );
}

/** Creates a post, and tells how far that is. */
function useCreatePostFlow() {
  const result = useAtomValue(createPostFlowResultAtom);
  const isSuccess = result?.status === 'success';
  const isError = result?.status === 'failure';
  return {
    triggerFlow: useSetAtom(createPostFlowAction),
    resetFlow: useSetAtom(resetCreatePostFlowAtom),
    result,
    isLoading: !isSuccess && !isError,
    isSuccess,
    isError,
    data: isSuccess ? result.data : undefined,
    error: isError ? result.exception : undefined,
  };
}

interface Options {
  onPreviewGenerated: (preview: LinkPreviewData) => void;
  onPreviewGenerationFailed?: () => void;
}

/** Takes the texts and the picture of a post from the page that it links to. */
function usePreviewGeneration({ onPreviewGenerated, onPreviewGenerationFailed }: Options) {
  const [link, setTypedLink] = useState('');
  const [isGeneratingPreview, setGenerating] = useState(false);
  const [requests] = useState(() => new Newest());
  useEffect(() => () => requests.forget(), [requests]);

  /** Nobody waits for the preview of the link before. */
  const setLink = (text: string) => {
    requests.forget();
    setGenerating(false);
    setTypedLink(text);
  };

  const generatePreview = async () => {
    const address = link.trim();
    if (address === '') return;
    const isNewest = requests.begin();
    setGenerating(true);
    try {
      const { title = '', description = '', images } = await fetchLinkPreview(address);
      if (!isNewest()) return;
      onPreviewGenerated({
        title,
        description,
        imageUri: images[0] ?? '',
        link: address,
        isLocalImage: false,
      });
    } catch {
      if (isNewest()) onPreviewGenerationFailed?.();
    } finally {
      if (isNewest()) setGenerating(false);
    }
  };

  return { link, setLink, isGeneratingPreview, generatePreview };
}

interface Post {
  postType: PostType;
  link: string;
  isGeneratingPreview: boolean;
}

/** Which buttons of the form have to wait. */
function useButtonDisabled({ postType, link, isGeneratingPreview }: Post) {
  const hasTitle = useAtomValue(postTitleAtom).trim() !== '';
  const isOwnPicture = useAtomValue(previewDataAtom)?.isLocalImage === true;
  const isImageBlocked = isModerationBlocked(useAtomValue(mediaModerationResultAtom));
  const isDocumentBlocked = isModerationBlocked(useAtomValue(documentModerationResultAtom));
  const isLinkValid = link.trim() !== '' && isValidHttpUrl(link);

  const isBlocked = {
    [PostTypes.Photo]: isImageBlocked,
    [PostTypes.Document]: isDocumentBlocked,
    [PostTypes.Link]: !isLinkValid || (isOwnPicture && isImageBlocked),
  };
  return {
    isSaveDisabled: !hasTitle || isBlocked[postType],
    isGeneratePreviewDisabled: !isLinkValid || isGeneratingPreview,
  };
}

/** The address of the page that a post leads to. */
function LinkInputForm({ onLinkChange }: { onLinkChange: (link: string) => void }) {
  const translate = useAgentsTranslation();
  const [link, setLink] = useState('');
  const isValid = isValidHttpUrl(link);
  return (
    <CheckedTextField
      isLink
      title={translate('link_title_text')}
      error={!isValid && translate('invalid_link')}
      value={link}
      onChangeText={(text) => {
        setLink(text);
        onLinkChange(text);
      }}
      placeholder={translate('enter_link')}
      returnKeyType="next"
      testID="post-link-input"
    />
  );
}
