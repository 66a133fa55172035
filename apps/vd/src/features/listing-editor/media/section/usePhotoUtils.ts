import { MediaClass } from '@vd/base/constants/mediaCodes';
import { useOutcomes } from '@vd/base/hooks/useOutcomes';
import { useStore } from '@vd/domain/useStore';
import { useEffect, useState } from 'react';
import type { ListingMedia, ListingMediaItem } from '../../document/ListingDocument';
import { copyOf } from '../../document/listingFacts';
import { getMediaFieldName } from '../../document/mediaSections';
import { editListingOf } from '../../stores/editListingOf';
import type { DisplayedMedium } from './DisplayedMedium';
import type { SectionClass } from './mediaClassRules';

/** The media of a section in the order of the listing. Floor plans of the project stand elsewhere. */
function listedMedia(media: ListingMedia, mediaClass: SectionClass) {
  const section = getMediaFieldName(mediaClass);
  const items = (section && media[section]) ?? [];
  const elsewhere =
    mediaClass === MediaClass.UploadedFloorPlan ? (media.propertyFloorplans ?? []) : [];
  return items
    .filter((item) => item && !elsewhere.some(({ id }) => id === item.id))
    .sort((one, other) => (one.sortOrder ?? 0) - (other.sortOrder ?? 0));
}

/** What a section of the media step shows. Only an `observer` follows the listing. */
export function usePhotoUtils(mediaClass: SectionClass) {
  const editor = editListingOf(useStore());
  const { tellFailure } = useOutcomes();
  const { media } = editor.listing;
  const queue = editor.mediaDetailScreen.getMedia(mediaClass);

  /** Read anew each time: much may have arrived since the screen was last drawn. */
  const getPhotoData = (): DisplayedMedium[] => [
    ...listedMedia(editor.listing.media ?? {}, mediaClass),
    ...editor.mediaDetailScreen.getMedia(mediaClass).values(),
  ];
  // The agent's own order shows until the listing has it too.
  const [displayedData, setDisplayedData] = useState(getPhotoData);
  const showListed = () => setDisplayedData(getPhotoData());
  // biome-ignore lint/correctness/useExhaustiveDependencies: what the list is made of
  useEffect(showListed, [media, queue, mediaClass]);

  /** Takes a photo of the project off the listing. */
  const excludeOurLibraryPhoto = ({ id }: ListingMediaItem) => {
    if (id === undefined) return;
    const listing = copyOf(editor.listing);
    listing.media = { ...listing.media, excluded: [...(listing.media?.excluded ?? []), id] };
    editor.updateListingInfo(listing, undefined, tellFailure);
  };

  return { displayedData, setDisplayedData, showListed, excludeOurLibraryPhoto };
}
