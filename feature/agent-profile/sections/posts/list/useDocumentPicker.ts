import { type PickedDocument, pickDocuments } from '@platform/documents';

interface Options {
  onDocumentSelected: (document: Pick<PickedDocument, 'uri' | 'name' | 'mimeType'>) => void;
  onError?: (message: string) => void;
  documentTypes?: string[];
  allowMultipleSelection?: boolean;
}

/** Lets the agent choose a document; a PDF file, unless other types are given. */
export const useDocumentPicker = ({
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
