import { useOutcomes } from '@vd/base/hooks/useOutcomes';
import { useStore } from '@vd/domain/useStore';
import { editListingOf } from '../../stores/editListingOf';
import { type DisplayedMedium, isListed } from './DisplayedMedium';
import type { MediaAnalytics } from './usePhotoAnalytics';

interface Order {
  displayedData: readonly DisplayedMedium[];
  setDisplayedData: (media: DisplayedMedium[]) => void;
  /** Goes back to the order of the listing. */
  showListed: () => void;
  analytics: MediaAnalytics;
  /** Whether a medium may come to a place. */
  isAllowed?: (from: number, to: number) => boolean;
}

/** Moves a medium to the place of another: at once on the screen, then in the listing. */
export function useReorder({
  displayedData,
  setDisplayedData,
  showListed,
  analytics,
  isAllowed,
}: Order) {
  const editor = editListingOf(useStore());
  const { tellFailure } = useOutcomes();

  /** `newPositions` has the new place of each medium by its old one. */
  return (from: number, to: number, newPositions: readonly number[]) => {
    const [moved, replaced] = [displayedData[from], displayedData[to]];
    setDisplayedData(
      displayedData.map((medium, place) => displayedData[newPositions.indexOf(place)] ?? medium),
    );

    const putBack = (message: string) => {
      // The list has to have shown the new order to take back the old one.
      setTimeout(showListed);
      tellFailure(undefined, message);
    };
    const fail = () => {
      analytics.sendMoveMediaResultAnalytics({ success: false, from });
      putBack('edit_listings.move_failed');
    };
    if (isAllowed?.(from, to) === false) return putBack('edit_listings.suspended_cover');
    if (!moved || !replaced || !isListed(moved) || !isListed(replaced)) return fail();
    analytics.sendMoveMediaAnalytics({ from });
    editor.exchangeMediaPosition(
      moved.id,
      replaced.id,
      () => analytics.sendMoveMediaResultAnalytics({ success: true, from }),
      fail,
    );
  };
}
