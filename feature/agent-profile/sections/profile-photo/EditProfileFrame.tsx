import { type RouteProp, useRoute } from '@react-navigation/native';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EditScreenWrapper } from '../../kit/edit-screen/EditScreenWrapper';
import { useReturnToProfile } from '../../kit/useReturnToProfile';
import { useSaving } from '../../kit/useSaving';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { FrameType } from './FrameType';
import { framedPictureOf } from './framing/framedPictureOf';
import { useGenerateFramedImage, useTeal } from './framing/useGenerateFramedImage';
import { ProfilePhoto } from './ProfilePhoto';
import { updatePhotoActionAtom } from './photoAtoms';
import { agentFrameTypeAtom } from './profileDetailsAtoms';
import { useUploadPicture } from './useUploadPicture';

export function EditProfileFrame() {
  const uri = useRoute<RouteProp<{ frame?: { uri?: string } }>>().params?.uri;
  const translate = useAgentsTranslation();
  const { frameType, setFrameType, handleApply, isLocked } = useFrameSaveFlow(
    uri,
    useReturnToProfile(),
  );
  const titles = {
    [FrameType.Default]: translate('edit_profile_frame_default_frame_title'),
    [FrameType.Teal]: translate('edit_profile_frame_teal_frame_title'),
    [FrameType.CallNow]: translate('edit_profile_frame_call_now_frame_title'),
  };
  return (
    <EditScreenWrapper
      theme="dark"
      isContentScrollable={false}
      isLocked={isLocked}
      header={{ title: translate('edit_profile_frame_title'), titlePosition: 'left' }}
      footer={[
        {
          title: translate('apply'),
          onPress: handleApply,
          // Nothing around no photo is nothing to save.
          disabled: !uri && frameType === FrameType.Default,
        },
      ]}
    >
      <View style={styles.preview}>
        <ProfilePhoto src={uri} isXxl frameType={frameType} testID="edit-profile-frame-preview" />
      </View>
      <View style={[styles.options, { gap: useTessel().spacing('x4') }]}>
        {Object.values(FrameType).map((option) => (
          <ProfilePhoto
            key={option}
            src={uri}
            frameType={option}
            size="lg"
            accessibilityLabel={titles[option]}
            isSelected={option === frameType}
            onClick={() => setFrameType(option)}
            testID={`edit-profile-frame-option-${option}`}
          >
            <Text typography="caption/s" color="text/active/tertiary">
              {titles[option]}
            </Text>
          </ProfilePhoto>
        ))}
      </View>
    </EditScreenWrapper>
  );
}

const styles = StyleSheet.create({
  preview: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  options: { flexDirection: 'row', justifyContent: 'center' },
});

/** Lets the agent choose a frame, and saves the photo with it. */
function useFrameSaveFlow(imageUri: string | undefined, onComplete: () => void) {
  const present = useAtomValue(agentFrameTypeAtom);
  const [frameType, setFrameType] = useState<FrameType>(present);
  const { generate } = useGenerateFramedImage(imageUri, frameType);
  const frameColor = useTeal();
  const upload = useUploadPicture();
  const updatePhoto = useSetAtom(updatePhotoActionAtom);
  const send = useSaving('photo', frameType !== present);

  /** The picture shows the frame; the record says which one it is. */
  const save = async () => {
    const picture = generate().then((generated) => framedPictureOf(generated, frameType));
    const uploaded = await upload(picture);
    if (uploaded?.status !== 'success') return uploaded;
    return updatePhoto({
      frameColor: frameType === FrameType.Teal ? frameColor : '',
      frameText: frameType === FrameType.CallNow ? 'CALL NOW' : '',
    });
  };

  const handleApply = () => send(save, onComplete);
  return { frameType, setFrameType, handleApply, isLocked: send.isInSight };
}
