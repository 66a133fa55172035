import { useScreenEnd } from '@core/navigation';
import { ErrorView, Header, Progress } from '@orl/kit';
import { ExpiredAccount } from '@orl/kit/expired-account';
import { SubscriptionWarning } from '@orl/kit/subscription-warning';
import { DeepLinkHandler } from '@orl/shell/deep-links';
import { t } from '@orl/shell/texts';
import { Colors } from '@orl/shell/theme';
import { useFocusEffect } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SpecialistPackage } from '../specialist/SpecialistPackage';
import { Contract } from './Contract';
import { Empty } from './Empty';
import { useInventory } from './useInventory';

/** All about the agent's package. Credits may have been bought or spent since the last visit. */
export function SubscriptionScreen({ navigation }: { navigation: { goBack: () => void } }) {
  const { summary, accountExpired, errorMessage, load, retry } = useInventory();
  const screenEnd = useScreenEnd();
  useFocusEffect(load);

  function content() {
    if (accountExpired) return <ExpiredAccount />;
    if (errorMessage !== undefined) {
      return (
        <ErrorView
          style={styles.rest}
          title={errorMessage || t('error_title')}
          actionLabel={t('try_again')}
          action={retry}
        />
      );
    }
    if (!summary) return <Progress style={styles.rest} />;
    if (summary.hasSubscription === false) return <Empty />;
    return (
      <ScrollView contentContainerStyle={screenEnd}>
        <SubscriptionWarning endDate={summary.subEndDate} />
        <Contract summary={summary} />
        {summary.specialistList && (
          <SpecialistPackage
            isSubscriptionScreen
            summarySpecialist={summary.summarySpecialistPackage}
            specialistDetails={summary.specialistList}
            rootStyle={styles.specialist}
          />
        )}
      </ScrollView>
    );
  }

  return (
    <View style={styles.screen}>
      <DeepLinkHandler onReceived={navigation.goBack} />
      <Header title={t('subscriptions')} navigation={navigation} />
      {content()}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  rest: { flex: 1 },
  specialist: { marginTop: 0, marginBottom: 16 },
});
