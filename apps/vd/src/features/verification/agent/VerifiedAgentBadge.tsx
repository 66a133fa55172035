import { BadgeSmall } from '@tessel/badge';
import { Icon } from '@tessel/icon';
import { BadgeVerifiedAwardFill } from '@tessel/icons';
import { injectViewId } from '@vd/kit/test-ids';
import { useLocalize } from '@vd/shell/locale';
import { StyleSheet, View } from 'react-native';

/** What clients see beside the name of a verified agent. */
export function VerifiedAgentBadge() {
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
