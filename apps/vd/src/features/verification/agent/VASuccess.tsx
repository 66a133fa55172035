import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/shell/locale';
import { View } from 'react-native';
import { VAFooter } from './VAFooter';
import { VAPage } from './VAPage';
import { VerifiedAgentBadge } from './VerifiedAgentBadge';
import { VERIFIED_AGENTS_VIEWS_IDS } from './viewIds';

const ids = VERIFIED_AGENTS_VIEWS_IDS.VERIFIED_SUCCESS;
const benefits = ['trust', 'listings', 'leads'];

export function VASuccess({ onClose }: { onClose: () => void }) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const text = (id: string) => formatMessage({ id: `agent_verification_modal.success.${id}` });
  return (
    <VAPage
      testID={ids.CONTAINER}
      footer={<VAFooter footerText="agent_verification_modal.success.button" onSubmit={onClose} />}
    >
      <View style={{ gap: spacing('x2') }}>
        <VerifiedAgentBadge />
        <Text typography="title/s" role="heading" testID={ids.CONGRATULATIONS_TEXT}>
          {text('title')}
        </Text>
        <Text typography="body/s" testID={ids.CONGRATULATIONS_SUBTEXT}>
          {text('description')}
        </Text>
      </View>
      <Text typography="label/l" testID={ids.BENEFITS_TITLE_TEXT}>
        {text('benefits')}
      </Text>
      {benefits.map((benefit) => (
        <View key={benefit} style={{ gap: spacing('x1') }}>
          <Text typography="label/m" testID={ids.BENEFIT_TITLE}>
            {text(`${benefit}.title`)}
          </Text>
          <Text typography="body/s" testID={ids.BENEFIT_DESCRIPTION}>
            {text(`${benefit}.description`)}
          </Text>
        </View>
      ))}
    </VAPage>
  );
}
