import { referenceData } from '@orl/base/constants/referenceData';
import { t } from '@orl/base/texts/t';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Pieces } from '@orl/base/theme/Pieces';
import { Tones } from '@orl/base/theme/Tones';
import { Button } from '@orl/kit/Button';
import { Icon } from '@orl/kit/icon/Icon';
import { Text } from '@orl/kit/Text';
import { links } from '@platform/links';
import { StyleSheet, View } from 'react-native';

const { mailTo } = referenceData.contacts;

/** Stands in the place of a screen's content once the agent's subscription has ended. */
export const ExpiredAccount = () => (
  <View style={styles.screen}>
    <Icon iconName="exclamation_circle_outline" style={styles.icon} />
    <Text role="heading" style={styles.title}>
      {t('expired_account_title')}
    </Text>
    <Text style={styles.text}>{t('expired_account_description')}</Text>
    <Button.Contained title={t('get_support')} onPress={() => links.open(mailTo)} />
  </View>
);

const styles = StyleSheet.create({
  screen: {
    ...Pieces.screen,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 32,
  },
  icon: { fontSize: 56, color: Colors.error },
  title: { ...Fonts.weight700_20, color: Tones.ink, textAlign: 'center' },
  text: { ...Fonts.weight300_16, color: Tones.ink, textAlign: 'center' },
});
