import { Application } from '@orl/base/application/Application';
import { AnalyticsString } from '@orl/base/constants/AnalyticsString';
import { RouteNames } from '@orl/base/navigation/routeNames';
import { t } from '@orl/base/texts/t';
import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import { logDrawerItem } from '@orl/domain/analytics/navigationEvents';
import { useAppContext } from '@orl/domain/app-context/AppContext';
import { DeveloperRegister } from '@orl/kit/DeveloperRegister';
import { Text } from '@orl/kit/Text';
import {
  type DrawerContentComponentProps,
  DrawerContentScrollView,
} from '@react-navigation/drawer';
import { Platform, StyleSheet } from 'react-native';
import { DrawerItem } from './entries/DrawerItem';
import { InsightsDrawerItem } from './entries/InsightsDrawerItem';
import { Legal } from './entries/Legal';
import { ProfileDrawerItem } from './entries/ProfileDrawerItem';
import { Settings } from './entries/Settings';
import { TrendwellDrawerItem } from './entries/TrendwellDrawerItem';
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

const { version, versionSuffix, build, OS } = Application;

/** What the support team asks an agent for. */
const DrawerFooter = () => (
  <DeveloperRegister>
    <Text selectable style={styles.text}>
      {`${Platform.OS.toUpperCase()} ${OS.version}, ${OS.model}\n`}
      {`${t('version_template', { version })}${versionSuffix} | ${t('build_template', { build })}`}
    </Text>
  </DeveloperRegister>
);

const styles = StyleSheet.create({
  text: { ...Fonts.weight300_12, color: Tones.ink2, margin: 16 },
});
