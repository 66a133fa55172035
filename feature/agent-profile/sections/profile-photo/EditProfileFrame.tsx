import { type RouteProp, useRoute } from '@react-navigation/native';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { EditScreenWrapper } from '../../kit/edit-screen/EditScreenWrapper';
import { Screen } from '../../Screen';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { useProfileNavigation } from '../../useProfileNavigation';
import { FrameType } from './FrameType';
import { ProfilePhoto } from './ProfilePhoto';
import { useFrameSaveFlow } from './useFrameSaveFlow';

export function EditProfileFrame() {
  const uri = useRoute<RouteProp<{ frame?: { uri: string } }>>().params?.uri;
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const { frameType, setFrameType, handleApply } = useFrameSaveFlow(uri, () =>
    navigation.popTo(Screen.AgentProfile, {}),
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
      header={{ title: translate('edit_profile_frame_title'), titlePosition: 'left' }}
      footer={[{ title: translate('apply'), onPress: handleApply }]}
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
