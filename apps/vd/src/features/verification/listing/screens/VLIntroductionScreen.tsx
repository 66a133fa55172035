import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Text } from '@tessel/text';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { VL_AUTOMATION_IDS } from '../VL_AUTOMATION_IDS';
import { DocumentGuidelines } from './DocumentGuidelines';
import type { VLRoutes } from './VLRoutes';
import { VLWrapper } from './VLWrapper';

/** What a verified listing is, and what the agent needs for it. */
export function VLIntroductionScreen() {
  const navigation = useNavigation<NavigationProp<VLRoutes>>();
  const { formatMessage } = useLocalize();
  return (
    <VLWrapper
      id={VL_AUTOMATION_IDS.MODAL_CONTENT_INTRODUCTION}
      actions={[
        {
          testId: VL_AUTOMATION_IDS.NEXT_BUTTON,
          label: formatMessage({ id: 'vl.introduction.next' }),
          onPress: () => navigation.navigate('Verification'),
        },
      ]}
    >
      <Text typography="label/l" role="heading">
        {formatMessage({ id: 'vl.introduction.title' })}
      </Text>
      <Text typography="body/s">{formatMessage({ id: 'vl.introduction.description' })}</Text>
      <Text typography="label/m">{formatMessage({ id: 'vl.guidelines.title' })}</Text>
      <DocumentGuidelines />
    </VLWrapper>
  );
}
