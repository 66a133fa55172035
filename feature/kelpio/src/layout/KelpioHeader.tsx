import { links } from '@platform/links';
import { useNavigation } from '@react-navigation/native';
import { RoundButton } from '@tessel/button';
import { ChevronLeftSmallOutline } from '@tessel/icons';
import { useLabels } from '@tessel/labels';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { useTexts } from '../useTexts';
import { ABOUT_URL } from '../vocabulary/constants';
import { FaqLink } from './FaqLink';

const HEIGHT = 60;

const stylesOf = oncePerTheme(({ color, spacing }) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing('x3'),
      paddingHorizontal: spacing('x4'),
      backgroundColor: color('surface'),
      borderBottomWidth: 1,
      borderBottomColor: color('border/active/secondary'),
    },
    title: { flex: 1 },
  }),
);

/** From the first screen it leads out of the transaction data, if they were opened from another. */
function BackButton() {
  const navigation = useNavigation();
  const { back } = useLabels();
  if (!navigation.canGoBack()) return null;
  return (
    <RoundButton small aria-label={back} onPress={navigation.goBack}>
      <ChevronLeftSmallOutline />
    </RoundButton>
  );
}

/** Stands over every screen of the transaction data, beneath a status bar of the given height. */
export function KelpioHeader({ statusBarHeight }: { statusBarHeight: number }) {
  const styles = stylesOf(useTessel());
  const t = useTexts();
  return (
    <View
      testID="test-kelpio-header"
      style={[styles.bar, { minHeight: HEIGHT + statusBarHeight, paddingTop: statusBarHeight }]}
    >
      <BackButton />
      <View style={styles.title}>
        <Text typography="title/s" role="heading" numberOfLines={1}>
          {t('header.title')}
        </Text>
        <FaqLink text={t('header.tellMeMore')} onPress={() => links.open(ABOUT_URL)} />
      </View>
    </View>
  );
}
