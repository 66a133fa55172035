import { useScreenEnd } from '@core/navigation';
import { useBackHandler } from '@orl/base/navigation/useBackHandler';
import { t } from '@orl/base/texts/t';
import { Pieces } from '@orl/base/theme/Pieces';
import { Header } from '@orl/kit/Header';
import { ScrollView, StyleSheet, View } from 'react-native';
import { InterestHistoryList } from './InterestHistoryList';

/** Every time at which the enquirer showed interest. */
export function LeadInterestShownHistory({ navigation }: { navigation: { goBack: () => void } }) {
  useBackHandler(() => {
    navigation.goBack();
    return true;
  });
  return (
    <View style={Pieces.screen}>
      <Header title={t('lead_management_interest_shown_history')} navigation={navigation} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={useScreenEnd()}
      >
        <InterestHistoryList />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { marginHorizontal: 16, marginBottom: 16 },
});
