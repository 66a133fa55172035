import { useNavigation } from '@react-navigation/native';
import { MediaClass, MediaStatusCodes } from '@vd/shell/constants/mediaCodes';
import { EDIT_PHOTO } from '@vd/shell/constants/routes';
import { useStore } from '@vd/shell/hooks';
import { useOutcomes } from '@vd/shell/hooks/useOutcomes';
import { useLocalize } from '@vd/shell/locale';
import type { MenuEntry } from '@vd/shell/providers/contexts/menuContext';
import { Colors } from '@vd/shell/theme';
import type { ListingMediaItem } from '../../document/ListingDocument';
import { editListingOf } from '../../stores/editListingOf';
import type { EditPhotoParams } from '../captions/EditPhotoScreen';
import type { SectionClass } from '../section/mediaClassRules';
import { useReviewRequest } from './useReviewRequest';

/** What an agent can do with a photo of the listing. */
export function usePhotoActions(
  photo: ListingMediaItem & { id: number },
  mediaClass: SectionClass,
) {
  const editor = editListingOf(useStore());
  const { formatMessage } = useLocalize();
  const navigation = useNavigation<{ navigate(name: string, params: object): void }>();
  const { tellFailure } = useOutcomes();
  const reviewRequest = useReviewRequest(mediaClass);
  const isSuspended = photo.statusCode === MediaStatusCodes.Susp;
  const isCover = editor.listing.media?.cover?.id === photo.id;

  const review = () => reviewRequest(photo, !!photo.appealSent);
  const editCaption = () => {
    const { id: mediaId, V550: uri, caption, sortOrder, statusCode } = photo;
    const params: EditPhotoParams = {
      image: { mediaId, uri, caption, sortOrder, statusCode },
      onEditComplete: (id, text) => editor.changeMedium(id, mediaClass, { caption: text }),
    };
    navigation.navigate(EDIT_PHOTO, params);
  };
  const remove = async () => {
    const isDeleted = await editor.mediaDetailScreen.deleteMedia(photo.id, mediaClass);
    if (!isDeleted) tellFailure();
    // The service has put another one in its place.
    else if (isCover) await editor.fetchListingInfo();
  };

  const entry = (name: string, onPress: () => void): MenuEntry => ({
    id: name,
    title: formatMessage({ id: `edit_listings.more_${name}` }),
    onPress,
  });
  return {
    open: isSuspended ? review : editCaption,
    entries: () => [
      isSuspended ? entry('review', review) : entry('caption', editCaption),
      mediaClass === MediaClass.UploadedPhoto &&
        !isSuspended &&
        !isCover &&
        entry('cover', () =>
          editor.setCoverPhoto(photo.id, undefined, undefined, () => tellFailure()),
        ),
      { ...entry('delete', remove), textStyle: { color: Colors.cinnabar } },
    ],
  };
}
