import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import type { ListingDocument } from '@vd/domain/reference-data/ListingDocument';

/** With what the editor is opened, and what is left there while it is open. */
export interface EditorParams {
  /** None for a new one. Links know only its id. */
  listing?: Pick<ListingDocument, 'id' | 'statusCode'> & Pick<ManagedListing, 'repostStatus'>;
  /** Of the step to begin with. */
  route?: string;
  /** Whether the listing can be reposted now, where it does not say so itself. */
  canBeExtended?: boolean;
  /** For an agent who comes to mend something. */
  validateOnFirstVisit?: boolean;
  scrollToFirstErrorOnFirstVisit?: boolean;
  /** Set by a link that leads elsewhere; called once the editor is closed. */
  onForceDismiss?: () => void;
}
