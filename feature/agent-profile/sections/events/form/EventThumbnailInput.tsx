/*
 * Shows the event picture and lets the user replace it. A press on the picture or on the edit
 * button runs the same steps: pick a photo, crop it, then store the address of the cropped file in
 * the form. The cover of the chosen listing is only a fallback for display and is never written to
 * the thumbnail.
 */
import { usePhotoToCrop } from '@feature/agent-profile/media/crop/usePhotoToCrop';
import { useCropping } from '@feature/agent-profile/media/useCropping';
import { TesselImage } from '@tessel/image';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtom, useAtomValue } from 'jotai';
import { Pressable, StyleSheet, View } from 'react-native';
import { EditButton } from '../../../kit/edit-screen/EditButton';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { DefaultEvent } from '../DefaultEvent';
import { eventListingAtom, eventThumbnailAtom } from './eventFormAtoms';

/** The picture of the event: a chosen one, or else that of its listing. */
export function EventThumbnailInput() {
  const translate = useAgentsTranslation();
  const { spacing } = useTessel();
  const [thumbnail, setThumbnail] = useAtom(eventThumbnailAtom);
  const listing = useAtomValue(eventListingAtom);
  // The order matters: a chosen picture wins over the listing cover, even if the listing is picked
  // later. With neither, the default drawing is shown.
  const picture = thumbnail?.mediaUrl ?? listing?.media?.cover?.V550;

  const pickPhoto = usePhotoToCrop();
  // The same 4:3 ratio as the image below, so the preview does not cut off more of the cropped
  // picture.
  const { crop } = useCropping({ aspectRatio: [4, 3] });

  // Without a photo the thumbnail stays as it was. With one, the form changes only when the crop
  // callback delivers the new address.
  const pick = async () => {
    const photo = await pickPhoto();
    if (!photo) return;
    crop(photo.uri, (uri) => setThumbnail({ mediaUrl: uri, mimeType: photo.mimeType }));
  };

  return (
    <View style={{ gap: spacing('x3') }}>
      <Text typography="label/s">{translate('create_event_thumbnail_title')}</Text>
      <View>
        <Pressable
          accessibilityRole="button"
          aria-label={translate('create_event_thumbnail_title')}
          onPress={pick}
          testID="event-thumbnail"
        >
          {picture ? (
            <TesselImage src={picture} aspectRatio="4:3" objectFit="cover" />
          ) : (
            <DefaultEvent />
          )}
        </Pressable>
        <EditButton
          accessibilityLabel={`${translate('edit')}: ${translate('create_event_thumbnail_title')}`}
          onPress={pick}
          style={[styles.edit, { top: spacing('x2'), right: spacing('x2') }]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ edit: { position: 'absolute' } });
