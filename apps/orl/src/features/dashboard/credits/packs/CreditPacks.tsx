/*
 * Renders the shop for credit packs: an error with a retry, a spinner, an empty message or a card
 * with a buy button for each pack. Its state comes from useCreditPacks, which gets the function
 * from useLeave to call once a purchase is credited. The observer wrapper renders the screen again
 * when observed purchase state changes, and so the buttons switch off and on.
 */
import { useLeave } from '@core/navigation';
import { t } from '@orl/base/texts/t';
import { Fonts } from '@orl/base/theme/Fonts';
import { Pieces } from '@orl/base/theme/Pieces';
import { Tones } from '@orl/base/theme/Tones';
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
  // Undefined packs mean that the store has not answered yet, and an empty array that it sells
  // none of the offered ones; hence the spinner in one case and the message in the other. Packs
  // from an earlier load stay listed below the error when a reload fails.
  return (
    <View style={Pieces.screen}>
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
  rest: { flex: 1 },
  empty: { ...Fonts.weight300_16, color: Tones.ink, padding: 32, textAlign: 'center' },
  pack: {
    ...Pieces.card,
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 12,
    marginHorizontal: 16,
  },
  column: { flex: 1 },
  title: { ...Fonts.weight500_16, color: Tones.ink },
  price: { ...Fonts.weight300_16, color: Tones.ink2 },
});
