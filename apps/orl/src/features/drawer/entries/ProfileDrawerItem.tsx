import { RouteNames } from '@orl/base/navigation/routeNames';
import { t } from '@orl/base/texts/t';
import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import { UserHelper } from '@orl/domain/session/UserHelper';
import { useUser } from '@orl/domain/session/useUser';
import { Icon } from '@orl/kit/icon/Icon';
import { Text } from '@orl/kit/Text';
import { Touchable } from '@orl/kit/Touchable';
import { Image } from '@tessel/image';
import { StyleSheet, View } from 'react-native';
import type { DrawerNavigation } from '../openOutside';
import { headRow } from './headRow';

/** Who is signed in, and the way to their profile. */
export function ProfileDrawerItem({ navigation }: { navigation: DrawerNavigation }) {
  const { user } = useUser();
  return (
    <Touchable onPress={() => navigation.navigate(RouteNames.ProfileRouteName)} style={headRow}>
      {user?.avatar ? (
        <Image source={{ uri: user.avatar }} style={styles.avatar} />
      ) : (
        <Icon iconName="profile_outline" style={styles.icon} />
      )}
      <View style={styles.column}>
        <Text numberOfLines={1} style={styles.name}>
          {UserHelper.getName(user?.fullName) ?? t('profile')}
        </Text>
        <Text numberOfLines={1} style={styles.email}>
          {user?.email}
        </Text>
      </View>
      <Icon iconName="chevron_right" style={styles.arrow} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  avatar: { width: 48, height: 48, borderRadius: 24 },
  icon: { fontSize: 48, color: Tones.ink2 },
  column: { flex: 1 },
  name: { ...Fonts.weight700_18, color: Tones.ink },
  email: { ...Fonts.weight300_14, color: Tones.ink2 },
  arrow: { fontSize: 24, color: Tones.ink2 },
});
