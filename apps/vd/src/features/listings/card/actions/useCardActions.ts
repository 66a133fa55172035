import type { CardContext } from '@vd/domain/listing/actions/CardContext';
import { useEnding } from '@vd/domain/listing/actions/useEnding';
import { useProductPresses } from '@vd/domain/listing/actions/useProductPresses';
import { useStore } from '@vd/domain/useStore';
import { useListingSharing } from '../../sharing/useListingSharing';
import { useEditing } from './useEditing';
import { usePublishing } from './usePublishing';

interface Options {
  /** Asks the list to load again. */
  refreshListing: () => void;
  /** The location says where the agent pressed, when that was not in the menu. */
  openAvailability: (card: CardContext, location?: string) => void;
  openNote: (card: CardContext) => void;
}

export type CardActions = ReturnType<typeof useCardActions>;

/** Everything that the agent can do from a card. The caller observes the stores. */
export function useCardActions({ refreshListing, ...sheets }: Options) {
  const { listings } = useStore();
  const editing = useEditing();
  const products = useProductPresses();
  return {
    ...editing,
    ...products,
    ...usePublishing({ refreshListing, editing, products }),
    ...useEnding({ refreshListing }),
    ...useListingSharing(),
    ...sheets,

    /** Begins to select listings with this one. */
    selectListing({ item }: CardContext) {
      listings.isMultiselectMode = true;
      listings.selectListing(item.id);
    },
  };
}
