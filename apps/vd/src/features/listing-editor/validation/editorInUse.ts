import type { ListingDocument } from '../document/ListingDocument';

/** The editor, as far as the checks of a postal code reach into it. */
interface Editor {
  listing: ListingDocument;
  isPostalCodeValid: boolean;
  readonly locationScreen: { hasUnsavedData: boolean };
  show(): Promise<void>;
}

let editor: Editor | undefined;

/** The editor announces itself here: it is built upon the checks, and they cannot import it. */
export const provideEditor = (store: Editor) => {
  editor = store;
};

export const editorInUse = () => editor;
