import { KelpioNavigator, type KelpioNavigatorProps } from '@feature/kelpio/src/KelpioNavigator';
import { useTessel } from '@tessel/theme';
import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';
import { SafeAreaView } from 'react-native-safe-area-context';

/** The transaction data, begun anew for every agent and package. */
export const VdKelpioNavigator = observer((route: Pick<KelpioNavigatorProps, 'route'>) => {
  const { color } = useTessel();
  const { id = '', webUser } = useStore().profile.profileData;
  const agentId = String(id);
  const packageType = webUser?.accountRule?.code ?? '';
  return (
    <SafeAreaView edges={['top']} style={{ flex: 1, backgroundColor: color('surface') }}>
      <KelpioNavigator
        key={`${agentId}-${packageType}`}
        {...route}
        agentId={agentId}
        packageType={packageType}
      />
    </SafeAreaView>
  );
});
