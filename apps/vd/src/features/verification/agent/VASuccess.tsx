import { BadgeSmall } from '@tessel/badge';
import { Icon } from '@tessel/icon';
import { BadgeVerifiedAwardFill } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { injectViewId } from '@vd/kit/injectViewId';
import { StyleSheet, View } from 'react-native';
import { VAFooter } from './VAFooter';
import { VAPage } from './VAPage';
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
        <Text typography="label/l" role="heading" testID={ids.CONGRATULATIONS_TEXT}>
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

/** What clients see beside the name of a verified agent. */
function VerifiedAgentBadge() {
  const { formatMessage } = useLocalize();
  return (
    <View {...injectViewId('verified_agent_badge')} style={styles.box}>
      <BadgeSmall type="primary" color="green" backgroundColor="fill/brand/blue">
        <Icon icon={BadgeVerifiedAwardFill} color="icon/active/tertiary" width={14} height={14} />
        <BadgeSmall.Text typography="caption/xs" color="text/active/tertiary">
          {formatMessage({ id: 'verified_agent_badge.title' })}
        </BadgeSmall.Text>
      </BadgeSmall>
    </View>
  );
}

const styles = StyleSheet.create({ box: { width: 121, height: 24 } });
