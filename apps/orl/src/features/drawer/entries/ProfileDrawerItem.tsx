import { Icon } from '@orl/kit/icon';
import { Text } from '@orl/kit/text';
import { Touchable } from '@orl/kit/touchable';
import { UserHelper } from '@orl/shell/helpers/UserHelper';
import { RouteNames } from '@orl/shell/navigation/routeNames';
import { useUser } from '@orl/shell/providers';
import { t } from '@orl/shell/texts';
import { Colors, Fonts } from '@orl/shell/theme';
import { Image } from '@tessel/image';
import { StyleSheet, View } from 'react-native';
import type { DrawerNavigation } from '../DrawerNavigation';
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
  icon: { fontSize: 48, color: Colors.badgeGray },
  column: { flex: 1 },
  name: { ...Fonts.weight700_18, color: Colors.text },
  email: { ...Fonts.weight300_14, color: Colors.text02 },
  arrow: { fontSize: 24, color: Colors.badgeGray },
});
