import { Icon } from '@tessel/icon';
import { BadgeVerifiedAwardFill, MedalAwardOutline } from '@tessel/icons';
import { TesselImage } from '@tessel/image';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { EditButton } from '../../kit/edit-screen/EditButton';
import { JobTitle } from '../../kit/JobTitle';
import { Screen } from '../../Screen';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { useProfileNavigation } from '../../useProfileNavigation';
import { ProfilePhoto } from './ProfilePhoto';
import { agentFrameTypeAtom, profileDetailsAtom } from './profileDetailsAtoms';
import { useTrackingEditProfilePhoto } from './useTrackingEditProfilePhoto';

const stylesOf = oncePerTheme(({ color, spacing }) =>
  StyleSheet.create({
    block: {
      flexDirection: 'row',
      gap: spacing('x4'),
      padding: spacing('x4'),
      backgroundColor: color('fill/static/primary'),
    },
    /** As high as it is, also beside a long name. */
    photo: { alignSelf: 'flex-start' },
    details: { flex: 1, gap: spacing('x1') },
    line: { flexDirection: 'row', alignItems: 'center', gap: spacing('x1') },
    text: { flexShrink: 1 },
    edit: { position: 'absolute', right: -4, bottom: -4 },
    logo: { width: 40, height: 40 },
  }),
);

function Photo() {
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const { trackEditProfilePhoto } = useTrackingEditProfilePhoto();
  const { profileImageUrl, shouldShowProfilePhotoEdit } = useAtomValue(profileDetailsAtom);
  const frameType = useAtomValue(agentFrameTypeAtom);
  const styles = stylesOf(useTessel());
  return (
    <View style={styles.photo}>
      <ProfilePhoto
        src={profileImageUrl}
        frameType={frameType}
        size="xl"
        accessibilityLabel={translate('edit_profile_photo_title')}
      />
      {shouldShowProfilePhotoEdit && (
        <EditButton
          accessibilityLabel={`${translate('edit')}: ${translate('edit_profile_photo_title')}`}
          testID="edit-profile-photo"
          style={styles.edit}
          onPress={() => {
            trackEditProfilePhoto();
            navigation.navigate(Screen.EditProfilePhoto);
          }}
        />
      )}
    </View>
  );
}

/** Who the agent is. */
export function ProfileDetails() {
  const translate = useAgentsTranslation();
  const styles = stylesOf(useTessel());
  const details = useAtomValue(profileDetailsAtom);
  const { agencyLogoUrl, agencyName, awardTitle, isVerified, jobTitle } = details;
  const name = [details.firstName, details.lastName].filter(Boolean).join(' ');
  const licences = [details.agentLicenceId, details.agencyLicenceId].filter(Boolean).join(' | ');
  return (
    <View style={styles.block} testID="profile-details">
      <Photo />
      <View style={styles.details}>
        <Text
          role="heading"
          typography="label/l"
          // On phones nobody hears of a picture within a text.
          aria-label={isVerified ? `${name}, ${translate('profile_verified')}` : undefined}
        >
          {name}
          {isVerified && (
            <>
              {'\u00a0'}
              <Icon icon={BadgeVerifiedAwardFill} color="icon/brand/teal" width={20} height={20} />
            </>
          )}
        </Text>
        <JobTitle title={jobTitle} />
        {awardTitle && (
          <View style={styles.line}>
            <Icon icon={MedalAwardOutline} width={16} height={16} />
            <Text typography="caption/s" style={styles.text}>
              {awardTitle}
            </Text>
          </View>
        )}
        {agencyName && (
          <Text typography="caption/s" color="text/active/secondary">
            {agencyName}
          </Text>
        )}
        {licences && (
          <Text typography="caption/xs" color="text/active/secondary">
            {translate('profile_licences', { licences })}
          </Text>
        )}
      </View>
      {agencyLogoUrl && (
        <View style={styles.logo}>
          <TesselImage src={agencyLogoUrl} objectFit="contain" alt={agencyName} />
        </View>
      )}
    </View>
  );
}
