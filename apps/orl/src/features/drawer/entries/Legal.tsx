import { t } from '@orl/base/texts/t';
import { useAppContext } from '@orl/domain/app-context/AppContext';
import type { DrawerNavigation } from '../openOutside';
import { openOutside } from '../openOutside';
import { DrawerGroup } from './DrawerGroup';
import { SubDrawerItem } from './SubDrawerItem';

export function Legal({ navigation }: { navigation: DrawerNavigation }) {
  const { privacyPolicy, termsAndConditions } = useAppContext().urls;
  return (
    <DrawerGroup title={t('terms_and_policies')} icon="legal">
      <SubDrawerItem
        title={t('privacy_policy')}
        onPress={() => openOutside(privacyPolicy, navigation)}
      />
      <SubDrawerItem
        title={t('terms_and_conditions')}
        onPress={() => openOutside(termsAndConditions, navigation)}
      />
    </DrawerGroup>
  );
}
