import { useNavigation } from '@react-navigation/native';
import { MediaStatusCodes } from '@vd/shell/constants/mediaCodes';
import { EDIT_LISTING, MAIN_MODALS, REQUEST_REVIEW } from '@vd/shell/constants/routes';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { NavigationService } from '@vd/shell/navigation/NavigationService';
import type { ListingMediaItem } from '../../document/ListingDocument';
import { getMediaFieldName } from '../../document/mediaSections';
import { editListingOf } from '../../stores/editListingOf';
import type { RequestReviewParams } from '../review/RequestReviewScreen';
import type { SectionClass } from '../section/mediaClassRules';
import { getSuspendedReason } from './getSuspendedReason';

/** Shows why a photo is suspended, and lets the agent ask for another look at it. */
export function useReviewRequest(mediaClass: SectionClass) {
  const store = useStore();
  const editor = editListingOf(store);
  const { formatMessage } = useLocalize();
  const navigation = useNavigation();

  /** What the moderation says now; what the listing said when it was loaded is older. */
  async function findResult(mediaId: number) {
    const { fetchModerationStatus } = editor.mediaDetailScreen;
    store.appState.isLoading = true;
    try {
      fetchModerationStatus(mediaId);
      const results = await fetchModerationStatus.flush();
      return results.find((result) => result.mediaId === mediaId);
    } finally {
      store.appState.isLoading = false;
    }
  }

  return async (item: ListingMediaItem & { id: number }, appealSent: boolean) => {
    const section = getMediaFieldName(mediaClass);
    const listed = section && editor.listing.media?.[section]?.find(({ id }) => id === item.id);
    const isSuspended = item.statusCode === MediaStatusCodes.Susp;
    const result = isSuspended ? await findResult(item.id) : undefined;
    // It would open the editor anew over what the agent has gone on to.
    if (!navigation.isFocused()) return;
    const reason = result ? getSuspendedReason({ formatMessage, result }) : listed?.suspReason;
    const params: RequestReviewParams = {
      reason: reason || formatMessage({ id: 'suspended_photo.default_reason' }),
      appealSent,
      moderated: !!result && result.moderatedAt !== null,
      image: { mediaId: item.id, uri: item.V550 },
      onAppealSent: () => editor.changeMedium(item.id, mediaClass, { appealSent: true }),
    };
    NavigationService.navigate(MAIN_MODALS, {
      screen: EDIT_LISTING,
      params: { screen: REQUEST_REVIEW, params },
    });
  };
}
