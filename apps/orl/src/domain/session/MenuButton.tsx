/*
 * Draws the button that toggles the navigation drawer, with a red dot while the badge is due. It
 * asks for the unread count on mounting and on each press, and the answer comes back through the
 * Trendwell context as a new showMenuBadge. It has to be rendered below TrendwellProvider.
 */
import { useTestUtils } from '@orl/base/test-ids/useTestUtils';
import { Tones } from '@orl/base/theme/Tones';
import { Button } from '@orl/kit/Button';
import { RedDot } from '@orl/kit/RedDot';
import { DrawerActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTrendwell } from './TrendwellProvider';

/** Opens the menu, and is marked while that holds something new. */
export function MenuButton() {
  const navigation = useNavigation();
  const { injectTestId } = useTestUtils();
  const { showMenuBadge, fetchUnreadNotificationsCount } = useTrendwell();

  useEffect(() => {
    // The function changes with the client and the feature flag, so turning the flag on fetches
    // the count anew.
    fetchUnreadNotificationsCount();
  }, [fetchUnreadNotificationsCount]);

  function toggle() {
    navigation.dispatch(DrawerActions.toggleDrawer());
    // Not awaited: the drawer moves at once, and the dot follows when the reply is in.
    fetchUnreadNotificationsCount();
  }

  return (
    <View>
      <Button
        iconStart="menu"
        iconStyle={styles.icon}
        onPress={toggle}
        style={styles.button}
        {...injectTestId('navigation-menu-button')}
      />
      {showMenuBadge && <RedDot />}
    </View>
  );
}

const styles = StyleSheet.create({
  button: { width: 48, height: 48, borderRadius: 24 },
  icon: { fontSize: 24, color: Tones.ink },
});
