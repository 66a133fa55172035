import { useStore } from '@vd/domain/useStore';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

/** Where a test that drives the app reads the agent's credits. */
export const AutomationInfo = observer(() => (
  <View style={styles.unseen} {...injectViewId('automation-info-container')}>
    <Text id="automation-info-balance-data">{useStore().balanceCredit.data}</Text>
  </View>
));

const styles = StyleSheet.create({
  unseen: { position: 'absolute', opacity: 0.01, pointerEvents: 'none' },
});
