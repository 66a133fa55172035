import type { AppStore } from '@vd/domain/AppStore';
import { ListingVersion } from '@vd/domain/listing/listingCardConstants';

interface Editors {
  newer: () => void;
  older: () => void;
}

/** A listing is edited in the way in which it was made; once the older editor is given up, all in the newer one. */
export function chooseEditor(
  { features }: Pick<AppStore, 'features'>,
  { version }: { version?: string },
  open: Editors,
) {
  if (version === ListingVersion.V3) open.newer();
  else features.whenKnown(() => (features.data['lcv2-sunset-app'] ? open.newer : open.older)());
}
