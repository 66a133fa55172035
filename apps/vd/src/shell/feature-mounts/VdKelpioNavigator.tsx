import { useStore } from '@vd/shell/hooks';
import { NotBuiltScreen } from '@vd/shell/navigation/NotBuiltScreen';
import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';

const KelpioNavigator: ComponentType<{ agentId: string; packageType: string }> = NotBuiltScreen;

/** The transaction data, begun anew for every agent and package. */
export const VdKelpioNavigator = observer((route: object) => {
  const { id = '', webUser } = useStore().profile.profileData;
  const agentId = String(id);
  const packageType = webUser?.accountRule?.code ?? '';
  return (
    <KelpioNavigator
      key={`${agentId}-${packageType}`}
      {...route}
      agentId={agentId}
      packageType={packageType}
    />
  );
});
