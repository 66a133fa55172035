import { useLeave } from '@core/navigation';
import { t } from '@orl/base/texts/t';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Button } from '@orl/kit/Button';
import { ErrorView } from '@orl/kit/ErrorView';
import { Header } from '@orl/kit/Header';
import { Progress } from '@orl/kit/Progress';
import { Text } from '@orl/kit/Text';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useCreditPacks } from './useCreditPacks';

/** Credits that the agent buys through the phone's app store. */
export const CreditPacks = observer(({ navigation }: { navigation: { goBack: () => void } }) => {
  const { packs, hasFailed, isBuying, load, buy } = useCreditPacks(useLeave());
  return (
    <View style={styles.screen}>
      <Header title={t('buy_credits')} navigation={navigation} />
      {hasFailed && <ErrorView style={styles.rest} actionLabel={t('try_again')} action={load} />}
      {!packs && !hasFailed && <Progress style={styles.rest} />}
      {packs?.length === 0 && <Text style={styles.empty}>{t('credit_packs_empty')}</Text>}
      {packs?.map((pack) => (
        <View key={pack.id} style={styles.pack}>
          <View style={styles.column}>
            <Text style={styles.title}>{pack.title}</Text>
            <Text style={styles.price}>{pack.subtitle}</Text>
          </View>
          <Button.Contained
            title={t('buy')}
            aria-label={`${t('buy')} ${pack.title}`}
            disabled={isBuying}
            onPress={() => buy(pack)}
          />
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  rest: { flex: 1 },
  empty: { ...Fonts.weight300_16, color: Colors.text, padding: 32, textAlign: 'center' },
  pack: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 16,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.divider,
  },
  column: { flex: 1 },
  title: { ...Fonts.weight500_16, color: Colors.text },
  price: { ...Fonts.weight300_16, color: Colors.text02 },
});
