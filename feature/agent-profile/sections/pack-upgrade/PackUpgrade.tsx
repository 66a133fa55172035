import { Text } from '@tessel/text';
import { PageSection } from '../../kit/PageSection';
import { Screen } from '../../Screen';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { useProfileNavigation } from '../../useProfileNavigation';

/** Tells an agent with a small package what a larger one would show. */
export function PackUpgrade() {
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const feature = translate('pack_upgrade_full_profile');
  return (
    <PageSection
      title={translate('pack_upgrade_title')}
      secondaryButton={{
        label: translate('pack_upgrade_button'),
        onPress: () => navigation.navigate(Screen.PackUpgrade, { feature }),
      }}
    >
      <Text typography="body/s">{translate('pack_upgrade_section')}</Text>
    </PageSection>
  );
}
