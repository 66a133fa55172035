import { links } from '@platform/links';
import { useNavigation } from '@react-navigation/native';
import { Header } from '@tessel/header';
import { Text } from '@tessel/text';
import { useTexts } from '../useTexts';
import { ABOUT_URL } from '../vocabulary/constants';
import { FaqLink } from './FaqLink';

/** Stands over every screen of the transaction data, beneath a status bar of the given height. */
export function KelpioHeader({ statusBarHeight }: { statusBarHeight: number }) {
  const t = useTexts();
  const navigation = useNavigation();
  return (
    <Header
      testID="test-kelpio-header"
      height={60}
      top={statusBarHeight}
      // From the first screen it leads out of the transaction data, if another one opened them.
      onLeave={navigation.canGoBack() ? navigation.goBack : undefined}
      title={
        <>
          <Text typography="title/s" role="heading" numberOfLines={1}>
            {t('header.title')}
          </Text>
          <FaqLink text={t('header.tellMeMore')} onPress={() => links.open(ABOUT_URL)} />
        </>
      }
    />
  );
}
