import { Text } from '@tessel/text';
import { EditScreenWrapper } from '../../kit/edit-screen/EditScreenWrapper';
import { useAgentsTranslation } from '../../useAgentsTranslation';

/** Stands in the place of a screen that is still to come. */
export function ComingScreen() {
  const translate = useAgentsTranslation();
  return (
    <EditScreenWrapper header={{ title: translate('profile') }}>
      <Text typography="body/s">{translate('coming_soon')}</Text>
    </EditScreenWrapper>
  );
}
