import { photos } from '@platform/photos';
import { ChainLinkOutline, File6DocumentTextOutline, ImagesOutline } from '@tessel/icons';
import { StyleSheet, View } from 'react-native';
import { IconLabelButton } from '../../../kit/IconLabelButton';
import { TesselBottomModalWrapper } from '../../../kit/sheet/TesselBottomModalWrapper';
import { useToast } from '../../../kit/toast/useToast';
import { Screen } from '../../../Screen';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { useProfileNavigation } from '../../../useProfileNavigation';
import type { PickedFile } from '../model/buildPostUploadParams';
import { type PostType, PostTypes } from '../model/PostTypes';
import { useDocumentPicker } from './useDocumentPicker';

interface Props {
  isVisible: boolean;
  onClose: () => void;
}

/** Asks what a new post is to show, and opens its form with that. */
export function NewPostSheet({ isVisible, onClose }: Props) {
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const { showError } = useToast();

  const open = (postType: PostType, data?: PickedFile) => {
    onClose();
    navigation.navigate(Screen.CreatePost, { postType, data });
  };
  const tellError = () =>
    showError({ title: translate('post_file_error'), message: translate('something_went_wrong') });

  const { pickDocument } = useDocumentPicker({
    onDocumentSelected: (document) => open(PostTypes.Document, document),
    onError: tellError,
  });
  const pickPhoto = async () => {
    try {
      const [photo] = await photos.pick();
      if (!photo) return;
      const { uri, fileName, mimeType } = photo;
      open(PostTypes.Photo, { uri, fileName, mimeType });
    } catch {
      tellError();
    }
  };

  return (
    <TesselBottomModalWrapper
      id="new-post"
      title={translate('new_post')}
      isVisible={isVisible}
      onClosePress={onClose}
    >
      <View style={styles.kinds}>
        <IconLabelButton
          icon={ImagesOutline}
          label={translate('post_type_photo')}
          testID="new-photo-post"
          onPress={pickPhoto}
        />
        <IconLabelButton
          icon={File6DocumentTextOutline}
          label={translate('post_type_document')}
          testID="new-document-post"
          onPress={pickDocument}
        />
        <IconLabelButton
          icon={ChainLinkOutline}
          label={translate('post_type_link')}
          testID="new-link-post"
          onPress={() => open(PostTypes.Link)}
        />
      </View>
    </TesselBottomModalWrapper>
  );
}

const styles = StyleSheet.create({
  kinds: { flexDirection: 'row', justifyContent: 'center', gap: 8, paddingBottom: 16 },
});
