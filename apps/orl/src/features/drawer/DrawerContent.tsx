import { useAppContext } from '@orl/shell/app-context';
import { AnalyticsString } from '@orl/shell/constants';
import { RouteNames } from '@orl/shell/navigation/routeNames';
import { t } from '@orl/shell/texts';
import {
  type DrawerContentComponentProps,
  DrawerContentScrollView,
} from '@react-navigation/drawer';
import { DrawerFooter } from './DrawerFooter';
import { DrawerItem } from './entries/DrawerItem';
import { InsightsDrawerItem } from './entries/InsightsDrawerItem';
import { Legal } from './entries/Legal';
import { ProfileDrawerItem } from './entries/ProfileDrawerItem';
import { Settings } from './entries/Settings';
import { TrendwellDrawerItem } from './entries/TrendwellDrawerItem';
import { logDrawerItem } from './navigationEvents';
import { openOutside } from './openOutside';

/** The menu beside the tabs. */
export function DrawerContent(drawer: DrawerContentComponentProps) {
  const { navigation } = drawer;
  const { userGuide } = useAppContext().urls;

  function openSubscription() {
    logDrawerItem({
      eventAction: AnalyticsString.eventAction.profile,
      eventSource: AnalyticsString.eventSource.profile,
      eventLabel: 'subscription',
    });
    navigation.navigate(RouteNames.SubscriptionRouteName);
  }

  return (
    <DrawerContentScrollView {...drawer}>
      <ProfileDrawerItem navigation={navigation} />
      <InsightsDrawerItem navigation={navigation} />
      <TrendwellDrawerItem navigation={navigation} />
      <DrawerItem title={t('subscriptions')} iconStart="subscriptions" onPress={openSubscription} />
      <Legal navigation={navigation} />
      <Settings navigation={navigation} />
      <DrawerItem
        title={t('user_guide')}
        iconStart="user_guide"
        iconEnd="external_link"
        externalRedirection
        onPress={() => openOutside(userGuide, navigation)}
      />
      <DrawerFooter />
    </DrawerContentScrollView>
  );
}
