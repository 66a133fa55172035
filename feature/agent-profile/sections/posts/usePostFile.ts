import type { PickedFile } from '@feature/agent-profile/media/buildPostUploadParams';
import { type PostType, PostTypes } from '@feature/agent-profile/media/PostTypes';
import { type PickedDocument, pickDocuments } from '@platform/documents';
import { photos } from '@platform/photos';
import { useToast } from '../../kit/toast/useToast';
import { useAgentsTranslation } from '../../useAgentsTranslation';

/** Lets the agent choose what a post shows out of the phone. */
export function usePostFile(onChosen: (postType: PostType, file: PickedFile) => void) {
  const translate = useAgentsTranslation();
  const { showError } = useToast();
  const onError = () =>
    showError({ title: translate('post_file_error'), message: translate('something_went_wrong') });

  const { pickDocument } = useDocumentPicker({
    onDocumentSelected: (document) => onChosen(PostTypes.Document, document),
    onError,
  });
  const pickPhoto = async () => {
    try {
      const [photo] = await photos.pick();
      if (!photo) return;
      const { uri, fileName, mimeType } = photo;
      onChosen(PostTypes.Photo, { uri, fileName, mimeType });
    } catch {
      onError();
    }
  };
  return { pickDocument, pickPhoto };
}

interface Options {
  onDocumentSelected: (document: Pick<PickedDocument, 'uri' | 'name' | 'mimeType'>) => void;
  onError?: (message: string) => void;
  documentTypes?: string[];
  allowMultipleSelection?: boolean;
}

/** Lets the agent choose a document; a PDF file, unless other types are given. */
const useDocumentPicker = ({
  onDocumentSelected,
  onError,
  documentTypes = ['application/pdf'],
  allowMultipleSelection: isMultiple = false,
}: Options) => ({
  async pickDocument() {
    try {
      const [document] = await pickDocuments(documentTypes, { isMultiple });
      if (!document) return;
      const { uri, name, mimeType } = document;
      onDocumentSelected({ uri, name, mimeType });
    } catch (error) {
      onError?.((error instanceof Error && error.message) || 'Failed to pick document');
    }
  },
});
