import { Avatar } from '@tessel/avatar';
import { Icon } from '@tessel/icon';
import { OrlLogoFill, VdLogoOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { VERIFIED_AGENTS_VIEWS_IDS } from '../viewIds';

const ids = VERIFIED_AGENTS_VIEWS_IDS.LICENSE_VERIFICATION;

const logos = [
  { icon: VdLogoOutline, color: 'icon/brand/red', testID: ids.PROFILE_VANDELO_LOGO },
  { icon: OrlLogoFill, color: 'icon/brand/orl', testID: ids.PROFILE_ORL_LOGO },
] as const;

/** The profile that is going to be verified. */
export const ProfileSection = observer(() => {
  const { auth, profile } = useStore();
  const { agency, photo } = profile.profileData;
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return (
    <Surface
      testID={ids.PROFILE_CARD_CONTAINER}
      borderWidth={1}
      borderRadius="medium"
      borderColor="border/active/secondary"
      style={[styles.card, { gap: spacing('x3'), padding: spacing('x4') }]}
    >
      <Avatar size="lg" src={photo?.[0]} testID={ids.PROFILE_CARD_IMAGE} />
      <View style={styles.texts}>
        <Text typography="body/xxs" testID={ids.PROFILE_CARD_TITLE}>
          {formatMessage({ id: 'agent_verification_modal.license_step.profile' })}
        </Text>
        <Text typography="label/m" testID={ids.PROFILE_CARD_AGENT_NAME}>
          {auth.data?.user.fullName}
        </Text>
        <Text typography="body/xs" testID={ids.PROFILE_CARD_AGENCY_NAME}>
          {agency?.name}
        </Text>
        <View style={[styles.portals, { gap: spacing('x1'), paddingTop: spacing('x2') }]}>
          {logos.map((logo) => (
            <Icon key={logo.testID} width={16} height={16} {...logo} />
          ))}
          <Text
            typography="body/xxs"
            testID={ids.PROFILE_VERIFICATION_TEXT}
            style={styles.portalNames}
          >
            {formatMessage({ id: 'agent_verification_modal.license_step.portals' })}
          </Text>
        </View>
      </View>
    </Surface>
  );
});
ProfileSection.displayName = 'ProfileSection';

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
  portals: { flexDirection: 'row', alignItems: 'center' },
  portalNames: { flexShrink: 1 },
});
