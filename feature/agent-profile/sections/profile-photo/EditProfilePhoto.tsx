import { useQuestion } from '@core/questions';
import type { ProfilePicture } from '@core/services/media';
import type { Outcome } from '@core/usecase';
import { normalizeMediaIds } from '@feature/agent-profile/media/coverMedia';
import { usePhotoToCrop } from '@feature/agent-profile/media/crop/usePhotoToCrop';
import { downloadImage } from '@feature/agent-profile/media/fileInfo';
import { type RouteProp, useRoute } from '@react-navigation/native';
import {
  CropOutline,
  DeleteRemoveGarbageWasteTrashCanOutline,
  ImagesOutline,
  PeopleCircleUserPersonAvatar2Outline,
} from '@tessel/icons';
import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionRow } from '../../kit/ActionRow';
import { EditScreenWrapper } from '../../kit/edit-screen/EditScreenWrapper';
import { useToast } from '../../kit/toast/useToast';
import { useSaving } from '../../kit/useSaving';
import { Screen } from '../../Screen';
import { agentProfileAtom } from '../../state/profileAtoms';
import { agentIdAtom } from '../../state/rootAtoms';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { useProfileNavigation } from '../../useProfileNavigation';
import { FrameType } from './FrameType';
import { isSvgUri } from './framing/avatar';
import { framedPictureOf } from './framing/framedPictureOf';
import { useGenerateFramedImage } from './framing/useGenerateFramedImage';
import { ProfilePhoto } from './ProfilePhoto';
import { deletePhotoActionAtom } from './photoAtoms';
import {
  agentFrameTypeAtom,
  profileDetailsAtom,
  unframedPhotoUrlAtom,
} from './profileDetailsAtoms';
import { ButtonVariant, useTrackingEditProfilePhoto } from './useTrackingEditProfilePhoto';
import { useUploadPicture } from './useUploadPicture';

type Picture = ProfilePicture['file'];

/** Leads to the crop screen, which comes back here with the picture that is to be uploaded. */
function usePhotoCropping() {
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  return (uri: string, { type, name = 'file' }: Partial<Picture> = {}) => {
    // The agent may have gone back while the photo was made ready.
    if (!navigation.isFocused()) return;
    navigation.replace(Screen.CropImage, {
      imageUri: uri,
      buttonTitle: translate('save'),
      aspectRatio: [1, 1],
      returnScreen: Screen.EditProfilePhoto,
      returnParams: { data: { originalUri: uri, type, name }, autoUploadAfterCrop: true },
    });
  };
}

function usePhotoLibrary() {
  const { trackEditProfilePhotoOption } = useTrackingEditProfilePhoto();
  const pickPhoto = usePhotoToCrop();
  const crop = usePhotoCropping();

  return async function handleUploadBtnPress() {
    const photo = await pickPhoto();
    if (!photo) return;
    trackEditProfilePhotoOption({ button: ButtonVariant.UploadFromGallery });
    crop(photo.uri, { type: photo.mimeType, name: photo.fileName });
  };
}

/** Uploads what comes back from cropping, in the frame that the agent has chosen before. */
function useCroppedPicture() {
  const { params } =
    useRoute<RouteProp<{ photo?: { data?: Picture; autoUploadAfterCrop?: boolean } }>>();
  const { data, autoUploadAfterCrop = false } = params ?? {};
  const navigation = useProfileNavigation();
  const frameType = useAtomValue(agentFrameTypeAtom);
  const { generate } = useGenerateFramedImage(data?.uri, frameType);
  const upload = useUploadPicture();
  const send = useSaving('photo');

  const save = (picture: Picture) => {
    const isFramed = frameType !== FrameType.Default;
    const fileOf = async () => (isFramed ? framedPictureOf(await generate(), frameType) : picture);
    return send(
      () => upload(fileOf()),
      () => navigation.setParams({ data: undefined }),
    );
  };

  const begin = useEffectEvent(() => {
    if (data && autoUploadAfterCrop) save(data);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each picture is uploaded once
  useEffect(() => begin(), [data]);

  return { uri: data?.uri, retry: data && (() => save(data)) };
}

/** Deletes the photo. The earlier ones go before it: the newest of them would take its place. */
function useDeletePhotos() {
  const agentId = useAtomValue(agentIdAtom);
  const photos = useAtomValue(agentProfileAtom)?.profileImage ?? [];
  const deletePhoto = useSetAtom(deletePhotoActionAtom);
  return async () => {
    let outcome: Outcome | undefined;
    for (const id of normalizeMediaIds(photos.map(({ mediaId }) => mediaId)).reverse()) {
      if (agentId) outcome = await deletePhoto({ id, agentId });
      if (outcome?.status !== 'success') break;
    }
    return outcome;
  };
}

/** The photo, and what can be done with it. */
export function EditProfilePhoto() {
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const { showError } = useToast();
  const { trackEditProfilePhotoOption } = useTrackingEditProfilePhoto();
  const { profileImage, profileImageUrl } = useAtomValue(profileDetailsAtom);
  const unframedUrl = useAtomValue(unframedPhotoUrlAtom);
  const frameType = useAtomValue(agentFrameTypeAtom);
  const deletePhotos = useDeletePhotos();
  const ask = useQuestion();
  const save = useSaving('photo');
  const crop = usePhotoCropping();
  const pick = usePhotoLibrary();
  const cropped = useCroppedPicture();
  const [isDownloading, setDownloading] = useState(false);

  const cropAgain = async () => {
    trackEditProfilePhotoOption({ button: ButtonVariant.Crop });
    const url = profileImage?.originalFileUrl || profileImageUrl;
    if (!url) return;
    setDownloading(true);
    try {
      crop(await downloadImage(url));
    } catch {
      showError({ title: translate('something_went_wrong') });
    } finally {
      setDownloading(false);
    }
  };

  const remove = async () => {
    trackEditProfilePhotoOption({ button: ButtonVariant.Delete });
    const title = translate('delete_profile_photo_question');
    if (!(await ask({ title, answer: translate('delete') }))) return;
    save(deletePhotos, undefined, {
      success: translate('deleted_successfully'),
      failure: translate('delete_photo_error'),
    });
  };

  const options = [
    { icon: ImagesOutline, label: translate('upload_photo'), onPress: pick },
    {
      icon: PeopleCircleUserPersonAvatar2Outline,
      label: translate('edit_profile_photo_frame'),
      onPress: () => {
        trackEditProfilePhotoOption({ button: ButtonVariant.ViewAndEdit });
        navigation.navigate(Screen.EditProfileFrame, { uri: unframedUrl });
      },
    },
    {
      icon: CropOutline,
      label: translate('crop'),
      onPress: cropAgain,
      disabled: !profileImageUrl || isSvgUri(profileImageUrl) || isDownloading,
    },
    {
      icon: DeleteRemoveGarbageWasteTrashCanOutline,
      label: translate('delete'),
      onPress: remove,
      disabled: !profileImage?.mediaId,
    },
  ];

  return (
    <EditScreenWrapper
      theme="dark"
      header={{ title: translate('edit_profile_photo_title') }}
      footer={cropped.retry && [{ title: translate('save'), onPress: cropped.retry }]}
    >
      <View style={styles.photo}>
        <ProfilePhoto src={cropped.uri ?? profileImageUrl} frameType={frameType} isXxl />
      </View>
      <ActionRow actions={options} />
    </EditScreenWrapper>
  );
}

const styles = StyleSheet.create({
  photo: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
